import { useEnvironmentContext, type Environment } from '@talkvane/hooks';
import { AuthenticationService } from '@talkvane/services';

type Callbacks = { onError: () => void; onSuccess: () => void };

/** Requests an email with which a person can sign in again. Only reports whether the request succeeded. */
const useRecovery = (
  requestRecovery: (environment: Environment, usernameOrEmail: string) => Promise<unknown>,
  { onError, onSuccess }: Callbacks,
) => {
  const { environment } = useEnvironmentContext();
  return async (usernameOrEmail: string) => {
    try {
      await requestRecovery(environment, usernameOrEmail);
      onSuccess();
    } catch {
      onError();
    }
  };
};

export const useRecoverPassword = (callbacks: Callbacks) => ({
  forgotPassword: useRecovery(AuthenticationService.resetUserPassword, callbacks),
});

export const useRecoverUsername = (callbacks: Callbacks) => ({
  forgotUsername: useRecovery(AuthenticationService.recoverUsername, callbacks),
});
