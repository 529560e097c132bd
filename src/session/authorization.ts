import axios, { AxiosError, type InternalAxiosRequestConfig } from 'axios';
import { reportError } from '@talkvane/platform';
import { addAuthorizationTokenWhenNeeded as addToken, type TokenHosts } from '@talkvane/services';
import { isTokenExpired, type LoginPayload } from './login-state';

/**
 * Rethrows the error of a failed request. A rejected token signs nobody out, because it is refreshed when the
 * student next returns to the app.
 */
export const checkErrorResponse = (
  _config: TokenHosts,
  error: unknown,
  _logout: () => Promise<void>,
): never => {
  throw error;
};

/**
 * Adds the access token to a request if its host needs one. If that check fails, sends the request without
 * it.
 */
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

let startInterceptor: number | undefined;

/**
 * Adds the stored token to all start-up requests. The interceptor is synchronous, because browsers would
 * delay a request with an asynchronous one until they have evaluated all code.
 */
export const addStartInterceptor = (stored: LoginPayload, hosts: TokenHosts) => {
  startInterceptor = axios.interceptors.request.use(
    (request) => addAuthorizationTokenWhenNeeded(stored, hosts, request),
    undefined,
    { synchronous: true },
  );
};

/** Stops adding the stored token. `LoginProvider` calls this once it adds the token itself. */
export const ejectStartInterceptor = () => {
  if (startInterceptor !== undefined) axios.interceptors.request.eject(startInterceptor);
};

/** A running token refresh. Its promise resolves to `undefined` if the server can't be reached. */
export type TokenRefresh = { oldAccessToken: string; signIn: Promise<LoginPayload | undefined> };

/**
 * Delays requests with an expired token until the running refresh has ended. Requests to the sign-in service
 * can't wait, because the refresh is one of them.
 */
export const addRefreshedToken = (
  payload: LoginPayload,
  getPendingRefresh: () => TokenRefresh | undefined,
  hosts: TokenHosts & { ssoServiceUrl: string },
  request: InternalAxiosRequestConfig,
) => {
  const sent = addAuthorizationTokenWhenNeeded(payload, hosts, request);
  const { token, isOutdated } = payload;
  if (
    !token ||
    !isTokenExpired(token) ||
    !`${sent.headers.get('Authorization')}`.endsWith(token.accessToken) ||
    sent.url?.startsWith(hosts.ssoServiceUrl)
  )
    return sent;
  const pendingRefresh = getPendingRefresh();
  if (pendingRefresh?.oldAccessToken !== token.accessToken) return sent;
  return pendingRefresh.signIn.then((next) => {
    if (next) return addAuthorizationTokenWhenNeeded(next, hosts, sent);
    // Fails like an offline request, because the student may only be offline. Otherwise the server would
    // reject the expired token, which signs the student out.
    if (isOutdated) throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, request);
    return sent;
  });
};
