import { lazyScreen } from '../navigation/lazyScreen';

export const PlatformTour = lazyScreen(() =>
  import('./PlatformTour').then((module) => module.default),
);
