import { service } from '../service';

export const courses = service('bearer', ['/v1/languages/supported']);
