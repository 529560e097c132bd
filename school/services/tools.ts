import { messagesIn } from '../messages';
import { service } from '../service';

export const tools = service('bearer', ['/v1/nls']);

tools.get('/v1/nls/:language/messages', (c) => c.json(messagesIn(c.req.param('language'))));
