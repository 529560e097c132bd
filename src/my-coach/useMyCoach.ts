import { useKravelConfigContext, useProfileContext } from '../session';

/** Whether the student's company pays for a coach, and which company that is. */
export const useMyCoach = () => {
  const { coach, coachTeamName, companyName, companyUuid } = useProfileContext().profile;
  const { coachMobileUIEnabled } = useKravelConfigContext();
  return {
    hasCoachAccess: coach && coachMobileUIEnabled,
    coachTeamName,
    companyName,
    companyUuid,
  };
};
