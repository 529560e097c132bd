import {
  AuthenticationService,
  hostsConfig,
  HttpClientInterceptor,
  isSystemAdminProfile,
  isTeacherProfile,
  teacherProfileAuthorization,
} from '@talkvane/services';
import axios from 'axios';
import { connectToSchool } from '../../school/testing';

const school = connectToSchool();
const signIn = async (username: string, password = 'secret') =>
  (await AuthenticationService.authenticateWithUsernameAndPassword('prod', username, password))
    .accessToken ?? '';

test('the role distinguishes staff from students', () => {
  const people = ['TEACHER', 'sysAdmin', 'ROLE_TEACHER', 'constructor', undefined].map(
    (roleType) => ({ roleDto: { roleType } }),
  );
  expect(people.map(isTeacherProfile)).toEqual([true, true, false, false, false]);
  expect(people.map(isSystemAdminProfile)).toEqual([false, true, false, false, false]);
});

test('each host gets the token in the form that it expects, and other hosts get none', async () => {
  expect(await signIn('maria', 'wrong')).toBe('');
  let token = '';
  HttpClientInterceptor({ get: async () => token }, 'prod');
  const { kravelServiceUrl, aiService, liveclassServiceUrl } = hostsConfig.prod;
  const headers = async () => {
    school.requests.length = 0;
    for (const host of [kravelServiceUrl, aiService, liveclassServiceUrl]) {
      await axios.get(`${host}/any`).catch(() => {});
    }
    return school.requests.map(({ authorization }) => authorization);
  };
  expect(await headers()).toEqual([undefined, undefined, undefined]);
  token = await signIn('maria');
  expect(await headers()).toEqual([`Bearer ${token}`, token, undefined]);
  school.requests.length = 0;
  await axios.get(`${liveclassServiceUrl}/any`, { baseURL: kravelServiceUrl }).catch(() => {});
  expect(school.requests[0].authorization).toBeUndefined();

  await expect(teacherProfileAuthorization('prod')(token)).rejects.toThrow(
    'Role does not work here',
  );
});
