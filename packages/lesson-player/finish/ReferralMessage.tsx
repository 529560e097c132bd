import { StyleSheet, View } from 'react-native';
import { ReferralBanner } from '@talkvane/components';

export const ReferralMessage = ({
  referralBonusAmount,
  onActionPress,
}: {
  referralBonusAmount?: string;
  onActionPress: () => void;
}) => (
  // The page's own ground shows, so that confetti falls behind the banner only.
  <View style={styles.band}>
    <View style={styles.banner}>
      <ReferralBanner referralBonusAmount={referralBonusAmount} onReferralPress={onActionPress} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  band: { width: '100%', alignItems: 'center', paddingTop: 40, paddingHorizontal: 15 },
  /** As wide as the card above. */
  banner: { width: '100%', maxWidth: 500 },
});
