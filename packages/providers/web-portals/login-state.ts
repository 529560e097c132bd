import { useReducer } from 'react';

/**
 * The error messages of the portals' log-in. The functions that a portal passes to `LoginProvider` return or
 * throw the keys of this object.
 */
export const LOGIN_MESSAGES = {
  AUTHENTICATION_ERROR:
    '**Sorry!** Your username or password is invalid! Please try to log in again.',
  AUTHORIZATION_ERROR: '**Forbidden** Your profile is not authorized to enter this page.',
  USERNAME_PASSWORD_FAILED:
    '**Sorry!** Your username or password is invalid! Please try to log in again.',
} as const;
export type LoginMessageKey = keyof typeof LOGIN_MESSAGES;

export const messageOf = (failure: unknown) => {
  const text = failure instanceof Error ? failure.message : `${failure}`;
  return Object.hasOwn(LOGIN_MESSAGES, text) ? LOGIN_MESSAGES[text as LoginMessageKey] : text;
};

type LoginState = {
  error: string;
  /** Whether a token from an earlier visit is being read or checked. */
  tokenLoadedFromStorage: boolean;
  isLoading: boolean;
  token?: string | null;
  personId?: number;
  /**
   * Whether somebody is signed in. Undefined until the token from an earlier visit has been checked, null if
   * there is no valid one, and false after a sign-out.
   */
  isLoginSuccess?: boolean | null;
};

const initialState: LoginState = {
  error: '',
  tokenLoadedFromStorage: false,
  isLoading: false,
};

export enum ReducerActionType {
  STORAGE_LOAD_INIT,
  STORAGE_LOAD_COMPLETE,
  AUTHENTICATE_SUCCESS,
  LOGIN_SUCCESS,
  LOGIN_FAILS,
  LOGOUT,
}

type LoginAction =
  | { type: ReducerActionType.STORAGE_LOAD_INIT }
  | { type: ReducerActionType.STORAGE_LOAD_COMPLETE; token: string | null }
  | { type: ReducerActionType.AUTHENTICATE_SUCCESS; token: string; personId: number }
  | { type: ReducerActionType.LOGIN_SUCCESS }
  | { type: ReducerActionType.LOGIN_FAILS; error: string }
  | { type: ReducerActionType.LOGOUT };

const loginReducer = (state: LoginState, action: LoginAction): LoginState => {
  switch (action.type) {
    case ReducerActionType.STORAGE_LOAD_INIT:
      return { ...initialState, tokenLoadedFromStorage: true };
    case ReducerActionType.STORAGE_LOAD_COMPLETE:
      return action.token
        ? { ...initialState, token: action.token, tokenLoadedFromStorage: true }
        : { ...initialState, token: null, isLoginSuccess: null };
    case ReducerActionType.AUTHENTICATE_SUCCESS:
      return {
        ...state,
        error: '',
        isLoading: true,
        token: action.token,
        personId: action.personId,
      };
    case ReducerActionType.LOGIN_SUCCESS:
      return {
        ...state,
        error: '',
        isLoginSuccess: true,
        isLoading: false,
        tokenLoadedFromStorage: false,
      };
    case ReducerActionType.LOGIN_FAILS:
      // If the sign-in with a stored token fails, `isLoginSuccess: null` makes the portal show the log-in form.
      return state.isLoginSuccess === undefined
        ? { ...initialState, token: null, isLoginSuccess: null, error: action.error }
        : { ...state, isLoading: false, error: action.error };
    case ReducerActionType.LOGOUT:
      return { ...initialState, token: null, isLoginSuccess: false };
  }
};

export const useLoginReducer = () => useReducer(loginReducer, initialState);
