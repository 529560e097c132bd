import { useEnvironmentContext, type Environment } from '@talkvane/hooks';
import { AuthenticationService } from '@talkvane/services';

type Outcome = { onError: () => void; onSuccess: () => void };

/** Asks the school for an e-mail; the page learns only whether that went well. */
const useRecovery = (
  ask: (environment: Environment, who: string) => Promise<unknown>,
  { onError, onSuccess }: Outcome,
) => {
  const { environment } = useEnvironmentContext();
  return async (who: string) => {
    try {
      await ask(environment, who);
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
