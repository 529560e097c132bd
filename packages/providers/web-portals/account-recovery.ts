import { useEnvironmentContext, type Environment } from '@talkvane/hooks';
import { AuthenticationService } from '@talkvane/services';

type Outcome = { onError: () => void; onSuccess: () => void };

/** Has the school send an email. The page only learns whether the request succeeded. */
const useRecovery = (
  requestRecovery: (environment: Environment, usernameOrEmail: string) => Promise<unknown>,
  { onError, onSuccess }: Outcome,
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

export const useRecoverPassword = (outcome: Outcome) => ({
  forgotPassword: useRecovery(AuthenticationService.resetUserPassword, outcome),
});

export const useRecoverUsername = (outcome: Outcome) => ({
  forgotUsername: useRecovery(AuthenticationService.recoverUsername, outcome),
});
