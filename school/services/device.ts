import { streamSSE } from 'hono/streaming';
import type { Push } from '../seed/device';
import { service } from '../service';

/** A fake of the third-party services that phones use, such as remote config, analytics and push. */
export const device = service('none');

device.get('/remote-values', (c) => c.json(c.get('db').device.remoteValues));

device.get('/country', (c) => c.json({ code: c.get('db').device.countryCode }));

device.get('/attestation-token', (c) => {
  const token = crypto.randomUUID();
  c.get('db').device.attestations.add(token);
  return c.json({ token });
});

device.post('/events', async (c) => {
  c.get('db').device.events.push(await c.req.json());
  return c.body(null, 204);
});

device.post('/reports', async (c) => {
  c.get('db').device.reports.push(await c.req.json());
  return c.body(null, 204);
});

device.get('/install-referrer', (c) => c.json(c.get('db').device.installReferrer));

device.get('/link-opens', (c) => c.json(c.get('db').device.linkOpens));

device.post('/attribution-events', async (c) => {
  c.get('db').device.attributionEvents.push(await c.req.json());
  return c.json({});
});

device.post('/documents', async (c) => {
  const { path, document } = await c.req.json();
  c.get('db').device.documents.set(path, document);
  return c.json({});
});

/** Keeps the connection open and streams each push notification to the app. */
device.get('/pushes', (c) =>
  streamSSE(c, async (stream) => {
    const { pushListeners } = c.get('db').device;
    const sendPush = (push: Push) => void stream.writeSSE({ data: JSON.stringify(push) });
    pushListeners.add(sendPush);
    await new Promise<void>((done) => stream.onAbort(done));
    pushListeners.delete(sendPush);
  }),
);
