import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { InterText, VTButton, VTText } from '@talkvane/components';
import { useStyledTheme } from '@talkvane/themes';
import { secondsToTimeString, useSingleFlight } from '@talkvane/utils';
import { usePlatformTourContext } from '../PlatformTourProvider';
import { CountdownType } from '../tour/countdown';
import { usePlatformTour } from '../tour/usePlatformTour';

export const PTSignUpCardNextTour = ({ isMediumSize }: { isMediumSize: boolean }) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const { onSignUpPress } = usePlatformTourContext();
  const {
    meetingLink,
    countdown,
    countdownType,
    isLoadingNextPlatformTour,
    nextPlatformTourError,
    fetchNextTour,
  } = usePlatformTour();
  const [retry, isRetrying] = useSingleFlight(fetchNextTour);
  if (isLoadingNextPlatformTour) return null;

  const line = (text: string) => (
    <VTText fontSize={18} fontType="bold" color={color.white}>
      {text}
    </VTText>
  );
  const countdownText = countdown !== null && countdown >= 0 && (
    <InterText
      fontSize={48}
      lineHeight={58}
      maxFontSizeMultiplier={1.2}
      fontType="bold"
      color={color.yellow}
      style={styles.figure}
    >
      {secondsToTimeString(countdown)}
    </InterText>
  );
  return (
    <View style={isMediumSize ? styles.small : styles.large}>
      {!!nextPlatformTourError && countdownType === CountdownType.INITIAL_STATE && (
        <View accessibilityRole="alert" style={styles.failure}>
          {line(t('vtapp.kit.failed'))}
          <VTButton type="accent" loading={isRetrying} onPress={() => void retry()}>
            {t('vtapp.shell.tryAgain')}
          </VTButton>
        </View>
      )}
      {countdownType === CountdownType.UNAVAILABLE &&
        line(t('onboarding.platformTour.noScheduledTours'))}
      {!!countdown && countdownType === CountdownType.COUNTDOWN_TIME && (
        <>
          {line(t('onboarding.platformTour.nextTourIn'))}
          {countdownText}
        </>
      )}
      {!!countdown && countdownType === CountdownType.SETUP_TIME && (
        <>
          {line(t('onboarding.platformTour.signUpTime'))}
          {countdownText}
          <VTButton type="accent" size="huge" onPress={() => onSignUpPress(meetingLink)}>
            {t('signUp')}
          </VTButton>
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  small: { alignItems: 'flex-start', paddingHorizontal: 24, paddingTop: 24 },
  large: {
    alignItems: 'flex-start',
    maxWidth: '60%',
    paddingHorizontal: 32,
    paddingTop: 24,
    paddingBottom: 40,
  },
  failure: { alignItems: 'flex-start', gap: 16 },
  figure: { fontVariant: ['tabular-nums'] },
});
