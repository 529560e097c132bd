import { StyleSheet, View } from 'react-native';
import { OnboardingBannerSection } from './OnboardingBannerSection';
import { useSectionMargin } from '../width';
import { ReferralProgramSection } from './ReferralProgramSection';

/** Invitations that aren't about learning. They share a row in wide windows, to take less space. */
export const InvitationsSection = () => (
  <View style={[styles.row, useSectionMargin(20)]}>
    <ReferralProgramSection />
    <OnboardingBannerSection />
  </View>
);

// Keeps the banners' shadows above the next section.
const styles = StyleSheet.create({ row: { zIndex: 1, flexDirection: 'row', flexWrap: 'wrap' } });
