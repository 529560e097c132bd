import axios, { AxiosHeaders, type AxiosAdapter } from 'axios';
import { hostsConfig } from '../config/hosts';
import {
  addAuthorizationTokenWhenNeeded,
  addTokenUntilSession,
  takeOverFromStart,
} from './authorization';

const { prod } = hostsConfig;
const payload = {
  user: { id: 1, contactId: 'contact-1' },
  token: { accessToken: 'abc', refreshToken: 'def' },
};

test.each([
  [
    'a relative path on a listed host',
    { baseURL: prod.profileServiceUrl, url: '/v1' },
    'Bearer abc',
  ],
  ['another port of a listed host', { url: 'https://sso.school.localhost:1/x' }, 'Bearer abc'],
  ['a host below a listed one', { url: 'http://a.sso.school.localhost/' }, 'own'],
  ['the AI service', { url: `${prod.aiService}/chat` }, 'abc'],
  ['the progress service', { url: `${prod.progressServiceUrl}/v1/progresses` }, 'own'],
  [
    'an absolute address that ignores the base',
    { baseURL: prod.ssoServiceUrl, url: 'http://x.y/' },
    'own',
  ],
  [
    'a foreign base that holds for absolute addresses too',
    { baseURL: 'http://x.y', url: `${prod.ssoServiceUrl}/x`, allowAbsoluteUrls: false },
    'own',
  ],
  ['no host at all', { url: '/v1' }, 'own'],
])('%s', (_, request, expected) => {
  const error = jest.spyOn(console, 'error').mockImplementation();
  const headers = new AxiosHeaders({ Authorization: 'own' });
  const sent = addAuthorizationTokenWhenNeeded(payload, prod, { ...request, headers });
  expect(sent.headers.get('Authorization')).toBe(expected);
  expect(error).toHaveBeenCalledTimes('baseURL' in request || request.url !== '/v1' ? 0 : 1);
  error.mockRestore();
});

test('the start sends at once, and late too with the stored token, until the session adds its own', async () => {
  const adapter = jest.fn<ReturnType<AxiosAdapter>, Parameters<AxiosAdapter>>(async (config) => ({
    data: config.headers.get('Authorization'),
    status: 200,
    statusText: 'OK',
    headers: {},
    config,
  }));
  const ask = async () => (await axios.get(`${prod.profileServiceUrl}/v1`, { adapter })).data;
  addTokenUntilSession(payload, prod);
  const early = ask();
  expect(adapter).toHaveBeenCalledTimes(1);
  expect(await early).toBe('Bearer abc');
  expect(await ask()).toBe('Bearer abc');
  takeOverFromStart();
  expect(await ask()).toBeFalsy();
});
