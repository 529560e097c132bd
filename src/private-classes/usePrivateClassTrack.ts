import { useGetSelectedPrivateClassTrack } from '@talkvane/hooks';
import { useIsPCRevampBetaTester, useProfileContext } from '../session';

/** The series of private lessons that the student is enrolled in, for those who have the feature. */
export const usePrivateClassTrack = () => {
  const { contactId } = useProfileContext().profile;
  const { isPCRevampUser } = useIsPCRevampBetaTester();
  return useGetSelectedPrivateClassTrack({ contactId: isPCRevampUser ? contactId : undefined });
};
