import axios from 'axios';
import { serviceUrl } from '@talkvane/platform';
import { connectToSchool } from './testing';

const school = connectToSchool();
beforeEach(school.reset);

const signIn = (password: string, username = 'maria') =>
  axios.post(`${serviceUrl('prod', 'sso')}/sso-tokens`, { username, password });

test('a student signs in with the right password only', async () => {
  expect((await signIn('secret')).data).toHaveProperty('accessToken');
  expect((await signIn('secret', 'Maria@Students.example')).data).toHaveProperty('accessToken');
  expect((await signIn('wrong')).data).toEqual({
    status: 'FAILED_AUTHENTICATION',
    reason: 'INVALID_CREDENTIALS',
  });
});

test('a planned answer holds once', async () => {
  school.plan({ service: 'sso', path: '/sso-tokens', status: 503 });
  await expect(signIn('secret')).rejects.toMatchObject({ response: { status: 503 } });
  expect((await signIn('secret')).status).toBe(200);
});
