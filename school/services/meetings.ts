import { service } from '../service';

export const meetings = service('bearer', ['/sessions']);

meetings.post('/sessions', (c) => c.body(null, 204));
