import { service } from '../service';

/** What only the school's own network reaches. */
export const internal = service('none');
