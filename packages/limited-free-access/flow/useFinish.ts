import { useLFAFlowContext } from './LFAFlowProvider';
import { useLFAToast } from './useLFAToast';

/** Ends the sign-up. The account exists by now, so a failed sign-in can be tried again. */
export const useFinish = () => {
  const { onLFAComplete, loginCredentials } = useLFAFlowContext();
  const { showToastError, hideToast } = useLFAToast();
  return async () => {
    hideToast();
    const isSignedIn = await onLFAComplete(loginCredentials).catch(() => false);
    if (!isSignedIn) showToastError();
    return isSignedIn;
  };
};
