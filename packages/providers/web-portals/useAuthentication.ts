import { useMutation } from '@tanstack/react-query';
import type { Environment } from '@talkvane/hooks';
import type { SsoToken } from '@talkvane/services';

export type Authenticate = (
  environment: Environment,
  username: string,
  password: string,
) => Promise<SsoToken>;

export const useAuthentication = (authenticateWithUsernameAndPassword: Authenticate) => {
  const mutation = useMutation<SsoToken, unknown, Parameters<Authenticate>>({
    mutationFn: (credentials) => authenticateWithUsernameAndPassword(...credentials),
  });
  return {
    ...mutation,
    loginWithUsernameAndPassword: (...credentials: Parameters<Authenticate>) =>
      mutation.mutateAsync(credentials),
    isLoading: mutation.isPending,
  };
};
