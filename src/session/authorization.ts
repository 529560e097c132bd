import axios, { type InternalAxiosRequestConfig } from 'axios';
import { reportError } from '@talkvane/platform';
import { addAuthorizationTokenWhenNeeded as addToken, type TokenHosts } from '@talkvane/services';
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
    if (token) addToken(token.accessToken, hosts, request);
  } catch (error) {
    reportError(error);
  }
  return request;
};

let startsOwn: number | undefined;

/** Has what the start asks for go with the stored token, however late it is sent. */
export const addTokenUntilSession = (stored: LoginPayload, hosts: TokenHosts) => {
  startsOwn = axios.interceptors.request.use((request) =>
    addAuthorizationTokenWhenNeeded(stored, hosts, request),
  );
};

/** The session adds the token itself, and knows of newer ones. */
export const takeOverFromStart = () => {
  if (startsOwn !== undefined) axios.interceptors.request.eject(startsOwn);
};

/** The trade of an access token for a new one; ends soon, and without one when that fails. */
export type Renewal = { traded: string; end: Promise<LoginPayload | undefined> };

/**
 * What would go with an expired token waits for the one that is on its way; only what asks for it,
 * at the log-in's host, can't.
 */
export const addTokenOnceRenewed = (
  payload: LoginPayload,
  renewal: Renewal | undefined,
  hosts: TokenHosts & { ssoServiceUrl: string },
  request: InternalAxiosRequestConfig,
) => {
  const sent = addAuthorizationTokenWhenNeeded(payload, hosts, request);
  const { accessToken, exp = Infinity } = payload.token ?? {};
  const isOutdated = accessToken && accessToken === renewal?.traded && exp * 1000 <= Date.now();
  if (
    !isOutdated ||
    !`${sent.headers.get('Authorization')}`.endsWith(accessToken) ||
    sent.url?.startsWith(hosts.ssoServiceUrl)
  )
    return sent;
  return renewal.end.then((next) =>
    next ? addAuthorizationTokenWhenNeeded(next, hosts, sent) : sent,
  );
};
