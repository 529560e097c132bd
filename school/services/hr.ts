import { service } from '../service';

export const hr = service('bare', ['/languages']);
