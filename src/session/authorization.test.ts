import axios, { AxiosHeaders, type AxiosAdapter } from 'axios';
import { hostsConfig } from '../config/hosts';
import {
  addAuthorizationTokenWhenNeeded,
  addStartInterceptor,
  ejectStartInterceptor,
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
  ['a subdomain of a listed host', { url: 'http://a.sso.school.localhost/' }, 'own'],
  ['the AI service', { url: `${prod.aiService}/chat` }, 'abc'],
  ['the progress service', { url: `${prod.progressServiceUrl}/v1/progresses` }, 'own'],
  [
    'an absolute URL, which ignores the base URL',
    { baseURL: prod.ssoServiceUrl, url: 'http://x.y/' },
    'own',
  ],
  [
    'a foreign base URL that also applies to absolute URLs',
    { baseURL: 'http://x.y', url: `${prod.ssoServiceUrl}/x`, allowAbsoluteUrls: false },
    'own',
  ],
  ['a URL without a host', { url: '/v1' }, 'own'],
])('the Authorization header is right for %s', (_, request, expected) => {
  const error = jest.spyOn(console, 'error').mockImplementation();
  const headers = new AxiosHeaders({ Authorization: 'own' });
  const sent = addAuthorizationTokenWhenNeeded(payload, prod, { ...request, headers });
  expect(sent.headers.get('Authorization')).toBe(expected);
  expect(error).toHaveBeenCalledTimes('baseURL' in request || request.url !== '/v1' ? 0 : 1);
  error.mockRestore();
});

test('start-up requests are sent at once with the stored token, until the session takes over', async () => {
  const adapter = jest.fn<ReturnType<AxiosAdapter>, Parameters<AxiosAdapter>>(async (config) => ({
    data: config.headers.get('Authorization'),
    status: 200,
    statusText: 'OK',
    headers: {},
    config,
  }));
  const sendRequest = async () =>
    (await axios.get(`${prod.profileServiceUrl}/v1`, { adapter })).data;
  addStartInterceptor(payload, prod);
  const firstResponse = sendRequest();
  expect(adapter).toHaveBeenCalledTimes(1);
  expect(await firstResponse).toBe('Bearer abc');
  expect(await sendRequest()).toBe('Bearer abc');
  ejectStartInterceptor();
  expect(await sendRequest()).toBeFalsy();
});
