import { useLFARemoval } from '@talkvane/limited-free-access';
import { useLoginContext } from '../../session';

/** Whether the signed-in student may delete the account, and how far that is. */
export const useLFADeletion = () => {
  const { getContactId, token } = useLoginContext();
  return useLFARemoval({
    contactId: getContactId() ?? undefined,
    token: { accessToken: token?.accessToken ?? undefined },
  });
};
