import axios from 'axios';
import type { Environment } from '@talkvane/platform';
import { hostsConfig } from './hosts';

/** The tokens after a successful sign-in, otherwise the reason of the failure. */
export type SsoToken = Partial<{
  accessToken: string;
  refreshToken: string;
  status: string;
  reason: string;
}>;

class AuthenticationDao {
  static async authenticateWithUsernameAndPassword(
    environment: Environment,
    username: string,
    password: string,
    internal = false,
  ) {
    const { internalSsoServiceUrl, ssoServiceUrl } = hostsConfig[environment];
    const url = `${internal ? internalSsoServiceUrl : ssoServiceUrl}/sso-tokens`;
    return (await axios.post<SsoToken>(url, { username, password })).data;
  }

  static async resetPassword(environment: Environment, username: string): Promise<unknown> {
    const url = `${hostsConfig[environment].kravelServiceUrl}/login/pwreset`;
    return (await axios.post(url, { username })).data;
  }

  static async recoverUsername(environment: Environment, email: string): Promise<unknown> {
    const url = `${hostsConfig[environment].kravelServiceUrl}/login/username`;
    return (await axios.post(url, { email })).data;
  }
}

export class AuthenticationService {
  static async authenticateWithUsernameAndPassword(
    environment: Environment,
    username: string,
    password: string,
  ) {
    return AuthenticationDao.authenticateWithUsernameAndPassword(environment, username, password);
  }

  /** Signs in through the server's internal URL, for callers in the school's own network. */
  static async internalAuthenticateWithUsernameAndPassword(
    environment: Environment,
    username: string,
    password: string,
  ) {
    return AuthenticationDao.authenticateWithUsernameAndPassword(
      environment,
      username,
      password,
      true,
    );
  }

  static async resetUserPassword(environment: Environment, username: string) {
    return AuthenticationDao.resetPassword(environment, username);
  }

  static async recoverUsername(environment: Environment, email: string) {
    return AuthenticationDao.recoverUsername(environment, email);
  }
}
