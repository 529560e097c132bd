import { service } from '../service';

export const leads = service('none');
