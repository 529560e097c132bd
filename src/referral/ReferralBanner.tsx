import { View, type StyleProp, type ViewStyle } from 'react-native';
import { ReferralBanner as Banner } from '@talkvane/components';
import { useNavigateToReferralsPage } from './useNavigateToReferralsPage';
import { useReferralProgram } from './useReferralProgram';

type Props = {
  referralBonusAmount?: string;
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Invites eligible students to refer friends, and opens the page for it. */
export const ReferralBanner = ({ referralBonusAmount = '', isLoading, style }: Props) => {
  const { isElligible } = useReferralProgram();
  const { navigateToReferralsWebView } = useNavigateToReferralsPage();
  if (!isElligible) return null;
  return (
    <View style={style}>
      <Banner
        referralBonusAmount={referralBonusAmount}
        isLoading={isLoading}
        onReferralPress={() => navigateToReferralsWebView(referralBonusAmount)}
      />
    </View>
  );
};
