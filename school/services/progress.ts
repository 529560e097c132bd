import { service } from '../service';

/** The app sends no token here; one that comes all the same is checked. */
export const progress = service('bearer', ['*']);
