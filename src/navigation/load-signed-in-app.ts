import { sharedLoad } from './shared-load';

export const loadSignedInApp = sharedLoad(() => import('./InitialCheckStackScreen'));
