import { sharedLoad } from './shared-load';

export const loadHome = sharedLoad(() =>
  import('../../home/HomeStackScreen').then((module) => module.HomeStackScreen),
);
