import { sharedLoad } from '@talkvane/utils';

export const loadSignedInApp = sharedLoad(() =>
  import('../InitialCheckStackScreen').then((module) => module.InitialCheckStackScreen),
);
