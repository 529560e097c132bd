import { useLFARemoval } from '@talkvane/limited-free-access';
import { useLoginContext } from '../../session';
import { useLFAEnabled } from '../../signup/useLFAEnabled';

/** Whether the signed-in student may delete the account, and how far that is. */
export const useLFADeletion = () => {
  const { lfaEnabled } = useLFAEnabled();
  const { getContactId, token } = useLoginContext();
  return useLFARemoval({
    lfaEnabled,
    contactId: getContactId() ?? undefined,
    token: { accessToken: token?.accessToken ?? undefined },
  });
};
