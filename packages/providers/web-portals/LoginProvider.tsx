import { QueryClientProvider, useQueryClient, type QueryClient } from '@tanstack/react-query';
import { isAxiosError } from 'axios';
import constate from 'constate';
import { useEffect, useRef, useState, type PropsWithChildren } from 'react';
import { useEnvironmentContext, type Environment } from '@talkvane/hooks';
import { reportError } from '@talkvane/platform';
import {
  getPersonIdFromToken,
  hostsConfig,
  type PersonProfile,
  type SsoToken,
  type TokenStorage,
} from '@talkvane/services';
import {
  LOGIN_MESSAGES,
  messageOf,
  ReducerActionType,
  useLoginReducer,
  type LoginMessageKey,
} from './login-state';
import { useAuthentication, type Authenticate } from './useAuthentication';

type Portal = {
  authenticateWithUsernameAndPassword: Authenticate;
  /** Checks the server's response to a log-in. Returns the key of an error message if the log-in failed. */
  validateAuthentication: (result: SsoToken) => LoginMessageKey | null | undefined;
  validateAuthorization: (person: PersonProfile) => boolean;
  authDataStorage: TokenStorage;
  getProfileById: (environment: Environment, personId: number) => Promise<PersonProfile>;
};

const usePortalLogin = ({
  authenticateWithUsernameAndPassword,
  validateAuthentication,
  validateAuthorization,
  authDataStorage,
  getProfileById,
}: Portal) => {
  const { environment } = useEnvironmentContext();
  const queryClient = useQueryClient();
  const [state, dispatch] = useLoginReducer();
  const authentication = useAuthentication(authenticateWithUsernameAndPassword);
  const [onLoginSuccess, setOnLoginSuccess] = useState<() => void>();
  /** Counts log-ins and log-outs, so that late responses to an earlier one can be ignored. */
  const latestAttempt = useRef(0);

  /**
   * Signs in the person to whom the token belongs, if the portal admits them. Resolves with false if the
   * token should be deleted.
   */
  const signInWithToken = async (token: string | undefined) => {
    const attempt = ++latestAttempt.current;
    const personId = getPersonIdFromToken(token);
    if (!token || !personId) {
      dispatch({ type: ReducerActionType.LOGIN_FAILS, error: LOGIN_MESSAGES.AUTHORIZATION_ERROR });
      return false;
    }
    dispatch({ type: ReducerActionType.AUTHENTICATE_SUCCESS, token, personId });
    try {
      const person = await queryClient.fetchQuery({
        queryKey: ['person-profile', personId],
        queryFn: () => getProfileById(environment, personId),
      });
      if (attempt !== latestAttempt.current) return true;
      if (validateAuthorization(person)) {
        dispatch({ type: ReducerActionType.LOGIN_SUCCESS });
        return true;
      }
      dispatch({ type: ReducerActionType.LOGIN_FAILS, error: LOGIN_MESSAGES.AUTHORIZATION_ERROR });
      return false;
    } catch (failure) {
      if (attempt !== latestAttempt.current) return true;
      dispatch({ type: ReducerActionType.LOGIN_FAILS, error: messageOf(failure) });
      return isAxiosError(failure) && !failure.response;
    }
  };

  const restoreSession = async () => {
    dispatch({ type: ReducerActionType.STORAGE_LOAD_INIT });
    const token = (await authDataStorage.get().catch(() => null)) ?? null;
    if (latestAttempt.current) return;
    dispatch({ type: ReducerActionType.STORAGE_LOAD_COMPLETE, token });
    if (token && !(await signInWithToken(token))) await authDataStorage.remove();
  };
  useEffect(() => {
    restoreSession().catch(reportError);
    // Only runs once, to sign in with the token that an earlier visit has stored.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  const { isLoginSuccess, token } = state;
  useEffect(() => {
    if (isLoginSuccess && token) {
      authDataStorage.set(token, hostsConfig[environment].vtDomain).catch(reportError);
    } else if (isLoginSuccess === false) {
      authDataStorage.remove().catch(reportError);
    }
  }, [isLoginSuccess, token, authDataStorage, environment]);

  useEffect(() => {
    if (isLoginSuccess) onLoginSuccess?.();
  }, [isLoginSuccess, onLoginSuccess]);

  return {
    personId: state.personId,
    loginWithUsernameAndPassword: async (username: string, password: string) => {
      const result = await authentication.loginWithUsernameAndPassword(
        environment,
        username,
        password,
      );
      const failure = validateAuthentication(result);
      if (failure)
        dispatch({ type: ReducerActionType.LOGIN_FAILS, error: LOGIN_MESSAGES[failure] });
      else signInWithToken(result.accessToken).catch(reportError);
      return result;
    },
    logout: () => {
      latestAttempt.current++;
      authentication.reset();
      dispatch({ type: ReducerActionType.LOGOUT });
    },
    /** Runs the callback as soon as somebody is signed in. */
    setOnLoginSuccess: <Parameters extends unknown[]>(
      callback: (...parameters: Parameters) => void,
      ...parameters: Parameters
    ) => setOnLoginSuccess(() => () => callback(...parameters)),
    loginError: authentication.isError ? messageOf(authentication.error) : state.error || undefined,
    isLoading: state.isLoading || authentication.isLoading,
    isInitialized: isLoginSuccess !== undefined && !state.tokenLoadedFromStorage,
    isLoginSuccess,
  };
};

const [PortalLoginProvider, useLoginContext] = constate(usePortalLogin);

/**
 * The log-in of the web portals; the students' app has its own. Create the `queryClient` with
 * `createMutationCache()` of `@talkvane/components`, otherwise failed mutations show no error.
 */
export const LoginProvider = ({
  queryClient,
  ...portal
}: PropsWithChildren<Portal & { queryClient: QueryClient }>) => (
  <QueryClientProvider client={queryClient}>
    <PortalLoginProvider {...portal} />
  </QueryClientProvider>
);
export { useLoginContext };
