import { service } from '../service';

export const location = service('bearer', ['*']);
