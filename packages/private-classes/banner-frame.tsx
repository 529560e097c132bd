import { VTText } from '@talkvane/components';
import { secondaryFontFamily, useStyledTheme } from '@talkvane/themes';
import { LinearGradient } from '@talkvane/platform';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import {
  Image,
  StyleSheet,
  View,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

/** The aspect ratio (width / height) of track and banner images. */
export const IMAGE_ASPECT_RATIO = 1.57;

type BackgroundProps = { children: ReactNode; containerStyle?: StyleProp<ViewStyle> };

export const PCCardBackground = ({ children, containerStyle }: BackgroundProps) => {
  const { color } = useStyledTheme();
  return (
    <View style={styles.card}>
      <LinearGradient
        colors={[color.primary, color.secondaryPacificBlueDark]}
        style={containerStyle}
      >
        {children}
      </LinearGradient>
    </View>
  );
};

export const PCStarIcon = ({
  size = 48,
  style,
}: {
  size?: number;
  style?: StyleProp<ImageStyle>;
}) => (
  <Image
    aria-hidden
    source={require('./assets/pc-star-icon.png')}
    style={[{ height: size, width: 0.924 * size }, style]}
  />
);

export const PCTitleHeader = ({ style }: { style?: StyleProp<TextStyle> }) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  return (
    <VTText
      fontFamily={secondaryFontFamily}
      fontType="semiBold"
      fontSize={14}
      color={color.white}
      style={[styles.title, style]}
    >
      {t('vtapp.studybundle.pc.privateClasses')}
    </VTText>
  );
};

const styles = StyleSheet.create({
  card: { width: '100%', borderRadius: 20, overflow: 'hidden' },
  title: { textTransform: 'uppercase', letterSpacing: 1 },
});
