import { useNavigation } from '@react-navigation/native';
import { corner, space, textStyles } from '@talkvane/themes';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AnalyticsEvent, useAnalytics, withAnalyticsTrackHOC } from '../../analytics';
import type { NavigationWithin } from '../../navigation/routes';
import { useProfileContext } from '../../session';
import {
  ActionButton,
  FontAwesomeProSolid,
  ThemedContainer,
  ThemedText,
  useColors,
} from '../../ui';
import { PlacementExamRoute, type PlacementExamParams } from '../routes';

export const ProfileGender = { MASCULINE: 'M', FEMININE: 'F' } as const;

const Welcome = () => {
  const { t } = useTranslation();
  const colors = useColors();
  const navigation = useNavigation<NavigationWithin<PlacementExamParams>>();
  const { firstName = '', gender } = useProfileContext().profile;
  const { logLFA } = useAnalytics();

  const begin = () => {
    logLFA(AnalyticsEvent.LFA_PLACEMENT_EXAM_START, AnalyticsEvent.PLACEMENT_EXAM_START);
    navigation.navigate(PlacementExamRoute.PLACEMENT_EXAM);
  };

  return (
    <ThemedContainer safeArea style={{ backgroundColor: colors.primary }}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.badge}>
          <FontAwesomeProSolid name="fileAlt" size={50} color={colors.onPrimary} />
        </View>
        <ThemedText role="heading" type="onPrimary" style={styles.greeting}>
          {t(gender === ProfileGender.FEMININE ? 'welcome.feminine' : 'welcome.masculine', {
            userName: firstName,
          })}
        </ThemedText>
        <ThemedText type="onPrimary" style={styles.text}>
          {t('studyBundle.placementExam.takeExam')}
        </ThemedText>
      </ScrollView>
      <ActionButton
        title={t('studyBundle.takePlacementTest')}
        onPress={begin}
        style={{ backgroundColor: colors.secondary }}
      />
    </ThemedContainer>
  );
};

export const PlacementExamAlertScreen = withAnalyticsTrackHOC(
  Welcome,
  AnalyticsEvent.TEST_WELCOME_SCREEN,
);

const styles = StyleSheet.create({
  content: { alignItems: 'center', padding: space.xl, paddingTop: space.xxl },
  badge: {
    width: 120,
    height: 120,
    borderRadius: corner.pill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
    marginBottom: space.xl,
  },
  greeting: { ...textStyles.title, textAlign: 'center', textTransform: 'capitalize' },
  text: { ...textStyles.body, textAlign: 'center', maxWidth: 420, marginTop: space.s },
});
