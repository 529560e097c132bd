import axios from 'axios';
import { serviceUrl } from '@talkvane/platform';
import { connectToSchool } from './testing';

const school = connectToSchool();
beforeEach(school.reset);

const signIn = (password: string, username = 'maria') =>
  axios.post(`${serviceUrl('prod', 'sso')}/sso-tokens`, { username, password });

test('a student can only sign in with the right password', async () => {
  expect((await signIn('secret')).data).toHaveProperty('accessToken');
  expect((await signIn('secret', 'Maria@Students.example')).data).toHaveProperty('accessToken');
  expect((await signIn('wrong')).data).toEqual({
    status: 'FAILED_AUTHENTICATION',
    reason: 'INVALID_CREDENTIALS',
  });
});

test('a planned response is used only once', async () => {
  school.plan({ service: 'sso', path: '/sso-tokens', status: 503 });
  await expect(signIn('secret')).rejects.toMatchObject({ response: { status: 503 } });
  expect((await signIn('secret')).status).toBe(200);
});

test("browsers can cache images, but no student's data and no link with a token", async () => {
  const { accessToken } = (await signIn('secret')).data;
  const headers = { Authorization: `Bearer ${accessToken}` };
  const cacheControl = async (service: string, path: string) =>
    (await school.fetch(new Request(serviceUrl('prod', service) + path, { headers }))).headers.get(
      'Cache-Control',
    );
  expect(await cacheControl('profile', '/v1/profile/person/lite/1001')).toBe('no-store');
  expect(await cacheControl('profile', '/v1/profile/person/lite/1002')).toBe('no-store');
  const certificate = `/progress/certificate/1?vt_sso_token=${accessToken}`;
  expect(await cacheControl('learn', certificate)).toBe('no-store');
  expect(await cacheControl('lessons', '/commons/resources/images/hello.jpg')).toBeNull();
});

test('each lesson and practice item has an image, and no image repeats within a list', async () => {
  const rows = [
    '/v1/lessons?unitId=102',
    ...['DAILY_NEWS', 'IDIOMS', 'PRONUNCIATIONS', 'VIDEOS', 'INDUSTRY'].map(
      (type) => `/v1/courses/immersions?courseContentTypes=${type}&pageIndex=1&pageSize=99`,
    ),
  ];
  const { accessToken } = (await signIn('secret')).data;
  const headers = { Authorization: `Bearer ${accessToken}` };
  for (const row of rows) {
    const url = `${serviceUrl('prod', 'courses')}${row}&contactId=contact-1001`;
    const { data } = await axios.get(url, { headers });
    const images: string[] = data.map(({ img }: { img: string }) => img);
    expect(images.length).toBeGreaterThan(3);
    expect(new Set(images).size).toBe(images.length);
    for (const image of images) expect((await axios.get(image)).status).toBe(200);
  }
});
