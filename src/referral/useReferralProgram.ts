import { useGetReferralMetadata, usePersonProfile } from '@talkvane/hooks';
import { useProfileContext } from '../session';

/** The student's first postal address. Its country determines the referral bonus. */
export const usePersonAddress = () => {
  const { id } = useProfileContext().profile;
  const { personProfile, isLoadingPersonProfile } = usePersonProfile({ personId: id });
  return { ...personProfile?.addresses?.[0], isLoading: isLoadingPersonProfile };
};

/** Whether the student may refer friends, and for which bonus. */
export const useReferralProgram = () => {
  const { preferredLang, referralProgramEnabled } = useProfileContext().profile;
  const { countryCode, isLoading } = usePersonAddress();
  const { localizedBonusAmount, isLoadingReferralMetadata } = useGetReferralMetadata(
    countryCode,
    preferredLang,
  );
  return {
    isElligible: !!referralProgramEnabled,
    localizedBonusAmount,
    isLoadingBonus: isLoading || isLoadingReferralMetadata,
  };
};
