import { StyleSheet, View } from 'react-native';
import { OnboardingBannerSection } from './OnboardingBannerSection';
import { useSectionMargin } from '../width';
import { ReferralProgramSection } from './ReferralProgramSection';

/**
 * Invites the student to refer friends and to take a platform tour. In wide windows, both banners share a
 * row.
 */
export const InvitationsSection = () => (
  <View style={[styles.row, useSectionMargin(20)]}>
    <ReferralProgramSection />
    <OnboardingBannerSection />
  </View>
);

// Keeps the next section from covering the banners' shadows.
const styles = StyleSheet.create({ row: { zIndex: 1, flexDirection: 'row', flexWrap: 'wrap' } });
