import { log, schoolNow } from '@talkvane/platform';
import { useReducer } from 'react';

export type SessionUser = {
  /** The person id. */
  id: number;
  /** Several services know the student by this second identifier only. */
  contactId: string;
};

export type SessionToken = {
  accessToken: string;
  refreshToken?: string;
  /** When the access token expires and when it was issued, in seconds. */
  exp?: number;
  iat?: number;
};

/** Where the device keeps the sign-in. */
export const SIGN_IN_KEY = 'user';

/** A sign-in as it is stored. Without user and token nobody is signed in. */
export type LoginPayload = {
  user?: SessionUser;
  token?: SessionToken;
  /** The access token had run out before the app started. */
  isOutdated?: boolean;
};

export const NOBODY: LoginPayload = {};

export const parseSignIn = (text: string | null): LoginPayload => {
  try {
    return JSON.parse(text ?? 'null') ?? NOBODY;
  } catch (error) {
    log.error('The stored sign-in could not be read', error);
    return NOBODY;
  }
};

const HOUR_SECONDS = 60 * 60;

/**
 * Whether a token has run out, or soon will: what is sent in its last moments comes too late, and the device's
 * clock may be behind without anybody having told it. A token that lasts an hour is good for most of it.
 */
export const hasRunOut = (
  { exp = Infinity, iat = exp }: Partial<SessionToken> = {},
  margin = Math.min(2 * HOUR_SECONDS, (exp - iat) / 12),
) => (exp - margin) * 1000 <= schoolNow();

/** Whether an exam that begins now ends before the token does. */
export const lastsForExam = (token?: SessionToken) => !hasRunOut(token, 3 * HOUR_SECONDS);

/** The sign-in that a start finds on the device. */
export const signInAtStart = (text: string | null): LoginPayload => {
  const signIn = parseSignIn(text);
  return hasRunOut(signIn.token) ? { ...signIn, isOutdated: true } : signIn;
};

/** Why the school refused a sign-in. Both are absent when it could not be asked. */
export type SignInError = { status?: string; reason?: string };

export enum LoginActionType {
  LOGIN_START,
  LOGIN_ERROR,
  INTERCEPTOR_LOADED,
  LOGOUT,
}

type LoginAction =
  | { type: LoginActionType.LOGIN_START }
  | { type: LoginActionType.LOGIN_ERROR; error?: SignInError }
  | { type: LoginActionType.INTERCEPTOR_LOADED; payload: LoginPayload }
  | { type: LoginActionType.LOGOUT };

const noToken = () => ({ accessToken: null, refreshToken: null, exp: null, iat: null });

export type LoginState = {
  user?: SessionUser | null;
  token?: SessionToken | ReturnType<typeof noToken>;
  /** A sign-in is running, or the stored one has not been read yet. */
  loading: boolean;
  error: SignInError | null;
  /** The stored sign-in has been read. */
  hasLoaded: boolean;
};

const initialLoginState: LoginState = {
  user: null,
  loading: true,
  error: null,
  hasLoaded: false,
  token: noToken(),
};

export const loginReducer = (state: LoginState, action: LoginAction): LoginState => {
  switch (action.type) {
    case LoginActionType.LOGIN_START:
      return { ...state, error: null, loading: true };
    case LoginActionType.LOGIN_ERROR:
      return { ...state, error: action.error ?? null, loading: false, hasLoaded: true };
    case LoginActionType.INTERCEPTOR_LOADED:
      return {
        ...state,
        user: action.payload.user,
        token: action.payload.token,
        loading: false,
        hasLoaded: true,
      };
    case LoginActionType.LOGOUT:
      return { ...state, user: null, token: noToken() };
    default:
      return state;
  }
};

/** Starts from the stored sign-in where that is known at once. */
export const useLoginProviderReducer = (known?: LoginPayload) =>
  useReducer(loginReducer, known, (payload) =>
    payload
      ? loginReducer(initialLoginState, { type: LoginActionType.INTERCEPTOR_LOADED, payload })
      : initialLoginState,
  );
