/** What the portals show; their functions report failures by these keys. */
export const LOGIN_MESSAGES = {
  AUTHENTICATION_ERROR:
    '**Sorry!** Your username or password is invalid! Please try to log in again.',
  AUTHORIZATION_ERROR: '**Forbidden** Your profile is not authorized to enter this page.',
  USERNAME_PASSWORD_FAILED:
    '**Sorry!** Your username or password is invalid! Please try to log in again.',
} as const;
export type LoginMessageKey = keyof typeof LOGIN_MESSAGES;

export const messageOf = (key: unknown) =>
  typeof key === 'string' && Object.hasOwn(LOGIN_MESSAGES, key)
    ? LOGIN_MESSAGES[key as LoginMessageKey]
    : undefined;

export type LoginState = {
  error: string;
  /** A token from an earlier visit is looked for or checked. */
  tokenLoadedFromStorage: boolean;
  isLoading: boolean;
  token?: string | null;
  personId?: number;
  /** Undefined until it is known, null when nobody had signed in before, false after a sign-out. */
  isLoginSuccess?: boolean | null;
};

export const initialState: LoginState = {
  error: '',
  tokenLoadedFromStorage: false,
  isLoading: false,
};

type LoginAction =
  | { type: 'STORAGE_LOAD_INIT' }
  | { type: 'STORAGE_LOAD_COMPLETE'; token: string | null }
  | { type: 'AUTHENTICATE_SUCCESS'; token: string; personId: number }
  | { type: 'LOGIN_SUCCESS' }
  | { type: 'LOGIN_FAILS'; error: string }
  | { type: 'LOGOUT' };

export const loginReducer = (state: LoginState, action: LoginAction): LoginState => {
  switch (action.type) {
    case 'STORAGE_LOAD_INIT':
      return { ...initialState, tokenLoadedFromStorage: true };
    case 'STORAGE_LOAD_COMPLETE':
      return action.token
        ? { ...initialState, token: action.token, tokenLoadedFromStorage: true }
        : { ...initialState, token: null, isLoginSuccess: null };
    case 'AUTHENTICATE_SUCCESS':
      return {
        ...state,
        error: '',
        isLoading: true,
        token: action.token,
        personId: action.personId,
      };
    case 'LOGIN_SUCCESS':
      return {
        ...state,
        error: '',
        isLoginSuccess: true,
        isLoading: false,
        tokenLoadedFromStorage: false,
      };
    case 'LOGIN_FAILS':
      // A token from an earlier visit that no longer serves must not keep the log-in form away.
      return state.isLoginSuccess === undefined
        ? { ...initialState, token: null, isLoginSuccess: null, error: action.error }
        : { ...state, isLoading: false, error: action.error };
    case 'LOGOUT':
      return { ...initialState, token: null, isLoginSuccess: false };
  }
};
