import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { VTButton, VTText } from '@talkvane/components';
import { corner, secondaryFontFamily, space, useStyledTheme } from '@talkvane/themes';
import { secondsToTimeString } from '@talkvane/utils';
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
  } = usePlatformTour();
  if (isLoadingNextPlatformTour) return null;

  const line = (text: string) => (
    <VTText
      fontSize={18}
      fontType="bold"
      textAlign={isMediumSize ? 'center' : undefined}
      color={color.white}
    >
      {text}
    </VTText>
  );
  const figure = countdown !== null && countdown >= 0 && (
    <VTText
      fontSize={48}
      lineHeight={58}
      maxFontSizeMultiplier={1.2}
      fontType="bold"
      fontFamily={secondaryFontFamily}
      color={color.yellow}
      style={styles.figure}
    >
      {secondsToTimeString(countdown)}
    </VTText>
  );
  const isUnavailable = !!nextPlatformTourError || countdownType === CountdownType.UNAVAILABLE;
  if (!isUnavailable && !countdown) return null;
  return (
    <View style={isMediumSize ? styles.small : styles.large}>
      {isUnavailable && line(t('onboarding.platformTour.noScheduledTours'))}
      {!!countdown && countdownType === CountdownType.COUNTDOWN_TIME && (
        <>
          {line(t('onboarding.platformTour.nextTourIn'))}
          {figure}
        </>
      )}
      {!!countdown && countdownType === CountdownType.SETUP_TIME && (
        <>
          {line(t('onboarding.platformTour.signUpTime'))}
          {figure}
          <VTButton type="accent" size="huge" onPress={() => onSignUpPress(meetingLink)}>
            {t('signUp')}
          </VTButton>
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  // A board of its own between the narrow card's text and its picture.
  small: {
    alignItems: 'center',
    gap: space.xs,
    marginHorizontal: 24,
    marginTop: space.l,
    padding: space.l,
    borderRadius: corner.card,
    backgroundColor: 'rgba(0, 0, 0, 0.2)',
  },
  large: {
    alignItems: 'flex-start',
    maxWidth: '60%',
    paddingHorizontal: 32,
    paddingTop: 24,
    paddingBottom: 40,
  },
  figure: { fontVariant: ['tabular-nums'] },
});
