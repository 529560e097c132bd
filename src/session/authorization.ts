import axios, { type InternalAxiosRequestConfig } from 'axios';
import { reportError } from '@talkvane/platform';
import type { LoginPayload } from './login-state';

type TokenHosts = {
  /** Addresses whose hosts take the access token alone. */
  authorizationList: string[];
  /** Addresses whose hosts take it behind the word "Bearer". */
  bearerList: string[];
};

const isHostListed = (hostname: string, list: string[]) =>
  list.some((address) => new URL(address).hostname === hostname);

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

/** Adds the access token to a request for those of the school's hosts that want it. */
export const addAuthorizationTokenWhenNeeded = (
  { token }: LoginPayload,
  { authorizationList, bearerList }: TokenHosts,
  request: InternalAxiosRequestConfig,
) => {
  if (!token) return request;
  try {
    // Whether the base counts is for the client to say.
    const { hostname } = new URL(axios.getUri({ ...request, params: undefined }));
    if (isHostListed(hostname, authorizationList)) {
      request.headers.set('Authorization', token.accessToken);
    }
    if (isHostListed(hostname, bearerList)) {
      request.headers.set('Authorization', `Bearer ${token.accessToken}`);
    }
  } catch (error) {
    reportError(error);
  }
  return request;
};
