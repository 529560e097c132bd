import axios from 'axios';
import { jwtDecode } from 'jwt-decode';
import type { Environment } from '@talkvane/platform';
import { addAuthorizationTokenWhenNeeded } from './access-token';
import { AuthenticationService } from './authentication';
import { hostsConfig } from './hosts';
import { PersonProfileService, type PersonProfile } from './persons';
import type { TokenStorage } from './tokens';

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
  // A role such as "constructor" must not match a property that every object inherits.
  return Object.hasOwn(TEACHER_PORTAL_ROLES, type)
    ? TEACHER_PORTAL_ROLES[type as keyof typeof TEACHER_PORTAL_ROLES]
    : undefined;
};

export const isTeacherProfile = (person: Person) => roleOf(person) !== undefined;

export const isSystemAdminProfile = (person: Person) =>
  roleOf(person) === TEACHER_PORTAL_ROLES.sysadmin;

export const teacherPortalAuthentication =
  AuthenticationService.authenticateWithUsernameAndPassword;

/**
 * Returns the profile of a person who may open the portal, and throws for all others. Which data a person may
 * read or change is checked by the server.
 */
export const teacherProfileAuthorization =
  (environment: Environment) =>
  async (token: string): Promise<PersonProfile> => {
    const { PERSON_ID } = jwtDecode<{ PERSON_ID: number }>(token);
    const profile = await PersonProfileService.getProfileById(environment, PERSON_ID);
    if (!isTeacherProfile(profile)) throw new Error('Role does not work here');
    return profile;
  };

/** Adds the stored access token to all requests for hosts that expect it, until the page closes. */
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
