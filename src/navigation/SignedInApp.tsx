import { LoadingScreen } from '../ui';
import { lazyScreen } from './lazyScreen';

/**
 * The screens for signed-in students. If a student is signed in, the app preloads this code when it starts.
 */
export const SignedInApp = lazyScreen(
  () => import('./InitialCheckStackScreen').then((module) => module.InitialCheckStackScreen),
  <LoadingScreen />,
);
