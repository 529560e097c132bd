import axios, { isAxiosError } from 'axios';
import { reportError, syncSchoolTime } from '@talkvane/platform';
import { asRecord, decodeAuthToken } from '@talkvane/services';
import type { LoginPayload, SessionToken, SignInError } from './login-state';

type TokenRequest = { userAgent: string } & (
  { username?: string; password?: string } | { refreshToken: string }
);
type TokenReply = SignInError & {
  accessToken?: string;
  refreshToken?: string;
  durationMs?: number;
};

/** Pauses between retries, for a phone that has just woken up and isn't online yet. */
const RETRY_DELAYS_MS = [1000, 3000];

/** Status codes that mean a refused token. Others may come from a gateway while the service restarts. */
const REFUSAL_STATUSES = [400, 401, 403, 422];

/**
 * Requests tokens from the sign-in service. Resolves to an empty object if a refresh token is refused, and to
 * `undefined` after any other failure. Retries a lost connection while `isWanted` returns true.
 */
export const fetchTokenWithParams = async (
  body: TokenRequest,
  config: { ssoServiceUrl: string },
  isWanted = () => false,
  [pauseMs, ...later] = RETRY_DELAYS_MS,
): Promise<TokenReply | undefined> => {
  const requestedAt = Date.now();
  try {
    const { data } = await axios.post<TokenReply>(`${config.ssoServiceUrl}/sso-tokens`, body);
    return { ...asRecord(data), durationMs: Date.now() - requestedAt };
  } catch (error) {
    reportError(error);
    if (!isAxiosError(error)) return;
    if (error.response) {
      const isRefused = 'refreshToken' in body && REFUSAL_STATUSES.includes(error.response.status);
      return isRefused ? {} : undefined;
    }
    if (!pauseMs || !isWanted()) return;
    await new Promise((done) => setTimeout(done, pauseMs));
    if (isWanted()) return fetchTokenWithParams(body, config, isWanted, later);
  }
};

/** A shallow comparison. False if either object is missing. */
export const areObjectsEqual = <Fields extends object>(a?: Fields | null, b?: Fields | null) => {
  if (!a || !b) return false;
  const keys = Object.keys(a) as (keyof Fields)[];
  return keys.length === Object.keys(b).length && keys.every((key) => a[key] === b[key]);
};

/**
 * Creates a sign-in from two tokens, or an empty one if the access token can't be decoded. Keeps the `user`
 * object of the same student, so that a token refresh reloads no data.
 */
export const createInternalUser = (
  accessToken: string,
  refreshToken: string | undefined,
  current?: LoginPayload,
): LoginPayload => {
  const claims = decodeAuthToken(accessToken);
  if (!claims?.PERSON_ID) return {};
  const user = { id: claims.PERSON_ID, contactId: claims.CONTACT_ID ?? '' };
  const token = { accessToken, refreshToken, exp: claims.exp, iat: claims.iat };
  return {
    user: current?.user && areObjectsEqual(current.user, user) ? current.user : user,
    token,
  };
};

/** Slower responses don't set the clock, because they may have waited for hours in a sleeping computer. */
const MAX_RESPONSE_MS = 30_000;

/** Sets the school's clock by the time at which a new token was issued. */
export const syncTimeFromToken = ({ token }: LoginPayload, durationMs = 0) => {
  if (token?.iat && durationMs < MAX_RESPONSE_MS) syncSchoolTime(token.iat * 1000);
};

/** Whether a token was issued today, in the device's time zone. Tokens are refreshed once a day. */
export const isFromToday = ({ iat = 0 }: SessionToken, now: number) =>
  new Date(iat * 1000).toDateString() === new Date(now).toDateString();
