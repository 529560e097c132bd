import { useLFARemoval } from '@talkvane/limited-free-access';
import { useLoginContext } from '../../session';

/** Whether the signed-in student can delete the account, and the status of a requested deletion. */
export const useLFADeletion = () => {
  const { getContactId, token } = useLoginContext();
  return useLFARemoval({
    contactId: getContactId() ?? undefined,
    token: { accessToken: token?.accessToken ?? undefined },
  });
};
