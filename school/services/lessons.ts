import { service } from '../service';

export const lessons = service('bearer', ['*']);
