import type { InternalAxiosRequestConfig } from 'axios';
import { reportError } from '@talkvane/platform';
import { addAccessToken, type TokenHosts } from '@talkvane/services';
import type { LoginPayload } from './login-state';

/**
 * Passes a failed answer on as it came. A refused token signs nobody out: it is renewed when the
 * student next returns to the app.
 */
export const checkErrorResponse = (
  _config: TokenHosts,
  error: unknown,
  _logout: () => Promise<void>,
): never => {
  throw error;
};

/** A request that can't be judged goes without the token. */
export const addAuthorizationTokenWhenNeeded = (
  { token }: LoginPayload,
  hosts: TokenHosts,
  request: InternalAxiosRequestConfig,
) => {
  try {
    if (token) addAccessToken(token.accessToken, hosts, request);
  } catch (error) {
    reportError(error);
  }
  return request;
};
