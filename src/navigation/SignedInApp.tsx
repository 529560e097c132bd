import { LoadingScreen } from '../ui';
import { lazyScreen } from './lazyScreen';

/** The screens for signed-in students. A start preloads their code before the first render. */
export const SignedInApp = lazyScreen(
  () => import('./InitialCheckStackScreen').then((module) => module.InitialCheckStackScreen),
  <LoadingScreen />,
);
