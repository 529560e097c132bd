import { service } from '../service';

export const profile = service('bearer');
