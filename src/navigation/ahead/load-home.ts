import { sharedLoad } from '@talkvane/utils';

export const loadHome = sharedLoad(() =>
  import('../../home/HomeStackScreen').then((module) => module.HomeStackScreen),
);
