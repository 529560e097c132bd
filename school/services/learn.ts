import { service } from '../service';

export const learn = service('bearer', ['*']);
