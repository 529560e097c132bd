import { httpError, rejectWebPages, service } from '../service';
import type { PlannedResponse } from '../school';

/** Lets developers control the running school from a terminal. */
export const control = service('none');
control.use(rejectWebPages);

control.post('/plan', async (c) => {
  const response: Partial<PlannedResponse> = await c.req.json();
  if (!response.service || !response.path)
    throw httpError(400, 'A plan needs "service" and "path"');
  c.get('school').plan({ ...response, service: response.service, path: response.path });
  return c.json({ planned: c.get('school').planned });
});

/** Sets the difference between the school's clock and the real time. */
control.post('/clock', async (c) => {
  const { offsetMs } = await c.req.json();
  if (!Number.isFinite(offsetMs)) throw httpError(400, '"offsetMs" must be a number');
  c.get('school').clockOffset = offsetMs;
  return c.json({ now: new Date(c.get('school').now()) });
});

/** Sends a push notification to all open pages of the app. */
control.post('/push', async (c) => {
  const push = await c.req.json();
  const { pushListeners } = c.get('db').device;
  pushListeners.forEach((listener) => listener(push));
  return c.json({ pages: pushListeners.size });
});

const SECRETS = /password|token/i;

/** The last 100 requests, newest last, without passwords and tokens. */
control.get('/requests', (c) =>
  c.body(
    JSON.stringify(
      c.get('school').requests.slice(-100),
      (key, value) => {
        if (SECRETS.test(key)) return '…';
        return key === 'authorization' ? value?.replace(/\S+$/, '…') : value;
      },
      2,
    ),
    200,
    { 'Content-Type': 'application/json' },
  ),
);

control.post('/reset', (c) => {
  c.get('school').reset();
  return c.json({});
});
