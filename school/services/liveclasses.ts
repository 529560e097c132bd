import { service } from '../service';

export const liveclasses = service('none');
