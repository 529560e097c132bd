import axios from 'axios';
import { jwtDecode } from 'jwt-decode';
import type { Environment } from '@talkvane/platform';
import { addAuthorizationTokenWhenNeeded } from './access-token';
import { AuthenticationService } from './authentication';
import { hostsConfig } from './hosts';
import { PersonProfileService, type PersonProfile } from './persons';
import type { TokenStorage } from './tokens';

/** The staff who may enter the teacher portal. */
export const TEACHER_PORTAL_ROLES = {
  teacher: 'ROLE_TEACHER',
  monitor: 'ROLE_MONITOR',
  teacheradmin: 'ROLE_TEACHER_ADMIN',
  acadadmin: 'ROLE_ACAD_ADMIN',
  copyeditor: 'ROLE_copyeditor',
  sysadmin: 'ROLE_SYS_ADMIN',
} as const;

type Person = Pick<PersonProfile, 'roleDto'> | null | undefined;

const roleOf = (person: Person) => {
  const type = person?.roleDto?.roleType?.toLowerCase() ?? '';
  // A role named like something that every object has must not pass.
  return Object.hasOwn(TEACHER_PORTAL_ROLES, type)
    ? TEACHER_PORTAL_ROLES[type as keyof typeof TEACHER_PORTAL_ROLES]
    : undefined;
};

export const isTeacherProfile = (person: Person) => roleOf(person) !== undefined;

export const isSystemAdminProfile = (person: Person) =>
  roleOf(person) === TEACHER_PORTAL_ROLES.sysadmin;

/** How the portal's log-in page signs a teacher in. */
export const teacherPortalAuthentication =
  AuthenticationService.authenticateWithUsernameAndPassword;

/** Decides only what the portal shows; the school decides what a person may read or change. */
export const teacherProfileAuthorization =
  (environment: Environment) =>
  async (token: string): Promise<PersonProfile> => {
    const { PERSON_ID } = jwtDecode<{ PERSON_ID: number }>(token);
    const profile = await PersonProfileService.getProfileById(environment, PERSON_ID);
    if (!isTeacherProfile(profile)) throw new Error('Role does not work here');
    return profile;
  };

/** Sends the stored access token to the hosts that take it, for as long as the page lives. */
export const HttpClientInterceptor = (
  tokenStorage: Pick<TokenStorage, 'get'>,
  environment: Environment,
) => {
  axios.interceptors.request.use(async (request) => {
    const token = await tokenStorage.get();
    if (token && environment) {
      const hosts = hostsConfig[environment];
      addAuthorizationTokenWhenNeeded(token, hosts, request, 'http://own-pages');
    }
    return request;
  });
};
