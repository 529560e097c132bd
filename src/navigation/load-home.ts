import { sharedLoad } from './shared-load';

export const loadHome = sharedLoad(() => import('../home/HomeStackScreen'));
