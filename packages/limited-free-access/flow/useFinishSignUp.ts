import { useLFAFlowContext } from './LFAFlowProvider';
import { useLFAToast } from './useLFAToast';

/** Signs the student in at the end of the sign-up. Can be retried, because the account already exists. */
export const useFinishSignUp = () => {
  const { onLFAComplete, loginCredentials } = useLFAFlowContext();
  const { showToastError, hideToast } = useLFAToast();
  return async () => {
    hideToast();
    const isSignedIn = await onLFAComplete(loginCredentials).catch(() => false);
    if (!isSignedIn) showToastError();
    return isSignedIn;
  };
};
