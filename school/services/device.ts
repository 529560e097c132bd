import { service } from '../service';

/** Stands in for what phones get from outside providers. */
export const device = service('none');
