import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { secondaryFontFamily, useStyledTheme } from '@talkvane/themes';
import { VTText } from '../base/VTText';
import { CircleIconButton } from '../controls/buttons/CircleIconButton';

type PlatformTourModalProps = { onButtonPress: () => void; onClosePress: () => void };

/** The content of a dialog that invites the student to the platform tour, an introduction to the app. */
export const PlatformTourModal = ({ onButtonPress, onClosePress }: PlatformTourModalProps) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const textProps = { fontFamily: secondaryFontFamily, textAlign: 'center' } as const;
  return (
    <View style={styles.column}>
      <CircleIconButton
        name="times"
        size={16}
        iconSize={16}
        color={color.dark1}
        backgroundColor={color.transparent}
        hitSlop={14}
        onPress={onClosePress}
        style={styles.close}
        testID="close-button"
      />
      <VTText
        {...textProps}
        accessibilityRole="header"
        fontType="bold"
        fontSize={24}
        lineHeight={30}
        color={color.black}
        style={styles.text}
      >
        {t('onboarding.platformTour.title')}
      </VTText>
      <VTText {...textProps} fontSize={16} style={styles.text}>
        {t('onboarding.platformTour.modal.description')}
      </VTText>
      <TouchableOpacity
        accessibilityRole="button"
        onPress={onButtonPress}
        style={[styles.button, { backgroundColor: color.accent }]}
        testID="cta-button"
      >
        <VTText {...textProps} fontType="medium" fontSize={16} color={color.white}>
          {t('onboarding.platformTour.modal.cta')}
        </VTText>
      </TouchableOpacity>
      <Image
        aria-hidden
        source={require('../images/platform-tour-modal.png')}
        resizeMode="contain"
        style={styles.image}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  column: { flexGrow: 1, alignItems: 'center', padding: 24 },
  close: { alignSelf: 'flex-end', width: 16, height: 16, marginBottom: 38 },
  text: { marginBottom: 40 },
  button: { paddingVertical: 8, paddingHorizontal: 24, borderRadius: 32 },
  image: { width: '100%', height: 110, marginTop: 40 },
});
