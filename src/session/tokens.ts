import axios, { isAxiosError } from 'axios';
import { hearSchoolTime, reportError } from '@talkvane/platform';
import { asRecord, decodeAuthToken } from '@talkvane/services';
import type { LoginPayload, SessionToken, SignInError } from './login-state';

type TokenRequest = { userAgent: string } & (
  { username?: string; password?: string } | { refreshToken: string }
);
type TokenReply = SignInError & { accessToken?: string; refreshToken?: string; tookMs?: number };

/** The pauses between the tries of a phone that has just woken up and isn't connected yet. */
const PAUSES_MS = [1000, 3000];

/** How services refuse a token. Other answers may come from a gateway before one that restarts. */
const REFUSALS = [400, 401, 403, 422];

/**
 * Asks the sign-in service for tokens. Nothing comes back when it could not be asked. Without any
 * reply, be it a refusal, it is asked again while `isWanted` says so.
 */
export const fetchTokenWithParams = async (
  body: TokenRequest,
  config: { ssoServiceUrl: string },
  isWanted = () => false,
  [pauseMs, ...later] = PAUSES_MS,
): Promise<TokenReply | undefined> => {
  const askedAt = Date.now();
  try {
    const { data } = await axios.post<TokenReply>(`${config.ssoServiceUrl}/sso-tokens`, body);
    return { ...asRecord(data), tookMs: Date.now() - askedAt };
  } catch (error) {
    reportError(error);
    if (!isAxiosError(error)) return;
    if (error.response) {
      const isRefused = 'refreshToken' in body && REFUSALS.includes(error.response.status);
      return isRefused ? {} : undefined;
    }
    if (!pauseMs || !isWanted()) return;
    await new Promise((done) => setTimeout(done, pauseMs));
    if (isWanted()) return fetchTokenWithParams(body, config, isWanted, later);
  }
};

/** Whether two records have the same fields with the same values. */
export const areObjectsEqual = <Fields extends object>(a?: Fields | null, b?: Fields | null) => {
  if (!a || !b) return false;
  const keys = Object.keys(a) as (keyof Fields)[];
  return keys.length === Object.keys(b).length && keys.every((key) => a[key] === b[key]);
};

/**
 * The sign-in that two tokens stand for; an empty one when the access token can't be read. A
 * student who stays the same keeps the same record, so that nothing loads again on a renewal.
 */
export const createInternalUser = (
  accessToken: string,
  refreshToken: string | undefined,
  held?: LoginPayload,
): LoginPayload => {
  const claims = decodeAuthToken(accessToken);
  if (!claims?.PERSON_ID) return {};
  const user = { id: claims.PERSON_ID, contactId: claims.CONTACT_ID ?? '' };
  const token = { accessToken, refreshToken, exp: claims.exp, iat: claims.iat };
  return { user: held?.user && areObjectsEqual(held.user, user) ? held.user : user, token };
};

/** Who closes the lid while a token comes reads it hours later. */
const PROMPT_MS = 30_000;

/** A new token was issued a moment ago, which tells the school's time. */
export const hearTimeOf = ({ token }: LoginPayload, tookMs = 0) => {
  if (token?.iat && tookMs < PROMPT_MS) hearSchoolTime(token.iat * 1000);
};

/** Tokens are renewed once a day, by the calendar of the device's place. */
export const isFromToday = ({ iat = 0 }: SessionToken, now: number) =>
  new Date(iat * 1000).toDateString() === new Date(now).toDateString();
