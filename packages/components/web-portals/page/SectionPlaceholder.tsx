import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useStyledTheme } from '@talkvane/themes';
import { InterText } from '../../pieces/InterText';

export const SectionPlaceholderType = { CHART: 'CHART', SEARCH: 'SEARCH' } as const;
export type SectionPlaceholderType = keyof typeof SectionPlaceholderType;

const images = {
  CHART: require('../../images/section-placeholder/chart-placeholder-icon.png'),
  SEARCH: require('../../images/section-placeholder/search-placeholder-icon.png'),
};

type SectionPlaceholderProps = {
  text?: string;
  type?: SectionPlaceholderType;
  style?: StyleProp<ViewStyle>;
};

/** Shown instead of an empty section. */
export const SectionPlaceholder = ({ text, type, style }: SectionPlaceholderProps) => {
  const { color } = useStyledTheme();
  return (
    <View style={[styles.box, { backgroundColor: color.backgroundGraySecondary }, style]}>
      <Image aria-hidden source={images[type ?? 'CHART'] ?? images.CHART} style={styles.image} />
      <InterText fontSize={16} textAlign="center">
        {text}
      </InterText>
    </View>
  );
};

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', padding: 70, borderRadius: 4 },
  image: { width: 200, height: 200, marginBottom: 30 },
});
