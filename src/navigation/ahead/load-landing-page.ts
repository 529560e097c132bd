import { sharedLoad } from './shared-load';

export const loadLandingPage = sharedLoad(() =>
  import('../../login/LandingPageScreen').then((module) => module.LandingPageScreen),
);
