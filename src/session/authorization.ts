import axios, { AxiosError, type InternalAxiosRequestConfig } from 'axios';
import { reportError } from '@talkvane/platform';
import { addAuthorizationTokenWhenNeeded as addToken, type TokenHosts } from '@talkvane/services';
import { hasRunOut, type LoginPayload } from './login-state';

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

/**
 * Has what the start asks for go with the stored token, however late it is sent. It is sent at once;
 * an interceptor that may take its time would keep it until all code is read.
 */
export const addTokenUntilSession = (stored: LoginPayload, hosts: TokenHosts) => {
  startsOwn = axios.interceptors.request.use(
    (request) => addAuthorizationTokenWhenNeeded(stored, hosts, request),
    undefined,
    { synchronous: true },
  );
};

/** The session adds the token itself, and knows of newer ones. */
export const takeOverFromStart = () => {
  if (startsOwn !== undefined) axios.interceptors.request.eject(startsOwn);
};

/** The trade of an access token for a new one; ends without one when nobody can be asked. */
export type Renewal = { traded: string; end: Promise<LoginPayload | undefined> };

/**
 * What would go with an expired token waits for the one that is on its way; only what asks for it,
 * at the log-in's host, can't.
 */
export const addTokenOnceRenewed = (
  payload: LoginPayload,
  getRenewal: () => Renewal | undefined,
  hosts: TokenHosts & { ssoServiceUrl: string },
  request: InternalAxiosRequestConfig,
) => {
  const sent = addAuthorizationTokenWhenNeeded(payload, hosts, request);
  const { token, isOutdated } = payload;
  if (
    !token ||
    !hasRunOut(token) ||
    !`${sent.headers.get('Authorization')}`.endsWith(token.accessToken) ||
    sent.url?.startsWith(hosts.ssoServiceUrl)
  )
    return sent;
  const renewal = getRenewal();
  if (renewal?.traded !== token.accessToken) return sent;
  return renewal.end.then((next) => {
    if (next) return addAuthorizationTokenWhenNeeded(next, hosts, sent);
    // The refusal of a start's first requests would sign out who only lacks a connection.
    if (isOutdated) throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, request);
    return sent;
  });
};
