import { sharedLoad } from '@talkvane/utils';

export const loadLandingPage = sharedLoad(() =>
  import('../../login/LandingPageScreen').then((module) => module.LandingPageScreen),
);
