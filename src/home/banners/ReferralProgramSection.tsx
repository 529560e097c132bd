import { memo } from 'react';
import { useNavigateToReferralsPage, useReferralProgram } from '../../referral';
import { LongReferralMessage } from './LongReferralMessage';
import { ShortReferralMessage } from './ShortReferralMessage';
import { usePersistState } from './usePersistState';

/**
 * Invites the student to refer friends. Once the student has closed the large banner, a single line replaces
 * it.
 */
const ReferralProgramMessage = memo(function ReferralProgramMessage() {
  const { localizedBonusAmount = '', isLoadingBonus } = useReferralProgram();
  const { navigateToReferralsWebView } = useNavigateToReferralsPage();
  const [wasClosed, setClosed] = usePersistState<boolean>('longReferralMessageViewed');
  const open = () => navigateToReferralsWebView(localizedBonusAmount);

  if (wasClosed === undefined) return null;
  if (wasClosed) return <ShortReferralMessage onActionPress={open} />;
  return (
    <LongReferralMessage
      onActionPress={open}
      onClose={() => setClosed(true)}
      referralBonusAmount={localizedBonusAmount}
      isLoadingBonus={isLoadingBonus}
    />
  );
});

export const ReferralProgramSection = () =>
  useReferralProgram().isElligible ? <ReferralProgramMessage /> : null;
