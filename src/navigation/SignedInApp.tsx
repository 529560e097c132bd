import { LoadingScreen } from '../ui';
import { lazyScreen } from './lazyScreen';

/** The student's part of the app. The start has its code come before the first screen is drawn. */
export const SignedInApp = lazyScreen(
  () => import('./InitialCheckStackScreen').then((module) => module.InitialCheckStackScreen),
  <LoadingScreen />,
);
