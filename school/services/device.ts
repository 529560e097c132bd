import { streamSSE } from 'hono/streaming';
import type { Push } from '../seed/device';
import { service } from '../service';

/** Stands in for what phones get from outside providers. */
export const device = service('none');

device.get('/remote-values', (c) => c.json(c.get('world').device.remoteValues));

device.get('/country', (c) => c.json({ code: c.get('world').device.countryCode }));

device.get('/attestation-token', (c) => {
  const token = crypto.randomUUID();
  c.get('world').device.attestations.add(token);
  return c.json({ token });
});

device.post('/events', async (c) => {
  c.get('world').device.events.push(await c.req.json());
  return c.body(null, 204);
});

device.post('/reports', async (c) => {
  c.get('world').device.reports.push(await c.req.json());
  return c.body(null, 204);
});

device.get('/install-referrer', (c) => c.json(c.get('world').device.installReferrer));

device.get('/link-opens', (c) => c.json(c.get('world').device.linkOpens));

device.post('/attribution-events', async (c) => {
  c.get('world').device.attributionEvents.push(await c.req.json());
  return c.json({});
});

device.post('/documents', async (c) => {
  const { path, document } = await c.req.json();
  c.get('world').device.documents.set(path, document);
  return c.json({});
});

/** Stays open, and passes on each push as it is sent. */
device.get('/pushes', (c) =>
  streamSSE(c, async (stream) => {
    const { pushListeners } = c.get('world').device;
    const passOn = (push: Push) => void stream.writeSSE({ data: JSON.stringify(push) });
    pushListeners.add(passOn);
    await new Promise<void>((done) => stream.onAbort(done));
    pushListeners.delete(passOn);
  }),
);
