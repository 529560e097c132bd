import { sharedLoad } from './shared-load';

export const loadSignedInApp = sharedLoad(() =>
  import('../InitialCheckStackScreen').then((module) => module.InitialCheckStackScreen),
);
