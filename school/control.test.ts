import { School } from './school';

const school = new School('secret');
beforeEach(school.reset);

const call = (label: string, path: string, body?: object, headers?: Record<string, string>) =>
  school.fetch(
    new Request(`http://${label}.school.localhost:4700${path}`, {
      method: body ? 'POST' : 'GET',
      body: body && JSON.stringify(body),
      headers,
    }),
  );
const signIn = () => call('sso', '/sso-tokens', { username: 'maria', password: 'secret' });

test('developers can plan a response, move the clock, read the request log and reset the data', async () => {
  await call('control', '/plan', { service: 'sso', path: '/sso-tokens', status: 503 });
  expect((await signIn()).status).toBe(503);
  expect((await signIn()).status).toBe(200);

  const token = (await (await signIn()).json()).accessToken;
  const profile = () =>
    call('profile', '/v1/profile/person/lite/1001', undefined, {
      Authorization: `Bearer ${token}`,
    });
  expect((await profile()).status).toBe(200);
  await call('control', '/clock', { offsetMs: 31 * 24 * 60 * 60 * 1000 });
  expect((await profile()).status).toBe(401);

  await call('accounts', '/v1/lfa/activations', { accountPassword: 'secret' });
  const requests = await (await call('control', '/requests')).text();
  expect(JSON.parse(requests)).toHaveLength(6);
  expect(requests.match(/"authorization": .*/g)).toEqual(
    Array(2).fill('"authorization": "Bearer …"'),
  );
  expect(requests).not.toContain('secret');

  await call('control', '/reset', {});
  expect(await (await call('control', '/requests')).json()).toEqual([]);
});

test('web pages cannot control the school, and the internal services are closed by default', async () => {
  const page = { Origin: 'http://localhost:4700' };
  expect((await call('control', '/reset', {}, page)).status).toBe(403);
  const path = '/internal/profile/person/1001';
  expect((await call('internal-profile', path)).status).toBe(403);

  const open = new School('secret', { internalNetwork: true });
  const request = (headers?: Record<string, string>) =>
    open.fetch(new Request(`http://internal-profile.school.localhost:4700${path}`, { headers }));
  expect((await request()).status).toBe(200);
  expect((await request(page)).status).toBe(403);
});
