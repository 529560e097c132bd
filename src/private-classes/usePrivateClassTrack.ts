import { useGetSelectedPrivateClassTrack } from '@talkvane/hooks';
import { useIsPCRevampBetaTester, useProfileContext } from '../session';

/** The student's track (a series of private classes). Only requested for students who have the feature. */
export const usePrivateClassTrack = () => {
  const { contactId } = useProfileContext().profile;
  const { isPCRevampUser } = useIsPCRevampBetaTester();
  return useGetSelectedPrivateClassTrack({ contactId: isPCRevampUser ? contactId : undefined });
};
