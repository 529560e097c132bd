import { sharedLoad } from '@talkvane/utils';

export const loadSignup = sharedLoad(() =>
  import('../../signup/LFAStackScreen').then((module) => module.LFAStackScreen),
);
