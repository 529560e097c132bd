import { LinearGradient } from '@talkvane/platform';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';
import { useColors } from '../../ui';

type Props = {
  children: ReactNode;
  /** Styles the content, not the card. */
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A card with a blue gradient, for content about private classes. */
export const PrivateClassCardBackground = ({ children, style, containerStyle }: Props) => {
  const { primary, secondaryPacificBlueDark } = useColors();
  return (
    <View style={[styles.frame, { backgroundColor: secondaryPacificBlueDark }, containerStyle]}>
      <LinearGradient colors={[primary, secondaryPacificBlueDark]} style={styles.background}>
        <View style={style}>{children}</View>
      </LinearGradient>
    </View>
  );
};

const NAVY = '#000073';

export const PrivateClassIcon = (props: SvgProps) => (
  <Svg width={50} height={53} viewBox="0 0 50 53" aria-hidden {...props}>
    <Circle cx="25.423" cy="28.07" r="24" fill={NAVY} />
    <Circle cx="25.523" cy="24" r="24" fill="#ffffff" />
    <Path
      d="M25.5 9.8l4.3 8.9 9.8 1.3-7.2 6.8 1.8 9.7-8.7-4.7-8.7 4.7 1.8-9.7-7.2-6.8 9.8-1.3z"
      fill={NAVY}
      stroke={NAVY}
      strokeWidth="1.5"
      strokeLinejoin="round"
    />
  </Svg>
);

/** Margins of a `PrivateClassCardBackground` on the home screen. */
export const bannerMargins: ViewStyle = { marginHorizontal: 16, marginBottom: 24 };

const styles = StyleSheet.create({
  frame: { marginTop: 24, paddingTop: 8, borderRadius: 16, overflow: 'hidden' },
  background: { borderTopLeftRadius: 12, borderTopRightRadius: 12, overflow: 'hidden' },
});
