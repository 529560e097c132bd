import { StyleSheet, View } from 'react-native';
import { ReferralBanner } from '@talkvane/components';
import { useColors } from '../provider';

export const ReferralMessage = ({
  referralBonusAmount,
  onActionPress,
}: {
  referralBonusAmount?: string;
  onActionPress: () => void;
}) => (
  <View style={[styles.band, { backgroundColor: useColors().background }]}>
    <View style={styles.banner}>
      <ReferralBanner referralBonusAmount={referralBonusAmount} onReferralPress={onActionPress} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  band: { width: '100%', alignItems: 'center', paddingTop: 40, paddingHorizontal: 15 },
  banner: { width: '100%', maxWidth: 875 },
});
