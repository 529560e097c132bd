import { sharedLoad } from './shared-load';

export const loadSignup = sharedLoad(() =>
  import('../../signup/LFAStackScreen').then((module) => module.LFAStackScreen),
);
