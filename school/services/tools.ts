import { service } from '../service';

export const tools = service('bearer', ['/v1/nls']);
