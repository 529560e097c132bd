import { StyleSheet, View } from 'react-native';
import { OnboardingBannerSection } from './OnboardingBannerSection';
import { useOneEdge } from '../width';
import { ReferralProgramSection } from './ReferralProgramSection';

/** What isn't about learning takes little of the home's top: wide windows have it in one row. */
export const InvitationsSection = () => (
  <View style={[styles.row, useOneEdge(20)]}>
    <ReferralProgramSection />
    <OnboardingBannerSection />
  </View>
);

// Their shadows fall on what follows.
const styles = StyleSheet.create({ row: { zIndex: 1, flexDirection: 'row', flexWrap: 'wrap' } });
