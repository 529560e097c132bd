import type { ReactNode } from 'react';
import {
  StyleSheet,
  View,
  type ColorValue,
  type DimensionValue,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { usePaperTheme } from '@talkvane/themes';

export type PanelLayoutProps = {
  children?: ReactNode;
  padding?: number;
  backgroundColor?: ColorValue;
  /** The opacity of the background. The content stays opaque. */
  opacityBackground?: number;
  marginTop?: number;
  height?: DimensionValue;
  width?: DimensionValue;
  style?: StyleProp<ViewStyle>;
};

/** A panel whose background can be transparent while its content stays opaque. */
export const PanelLayout = ({
  children,
  padding = 40,
  backgroundColor,
  opacityBackground = 1,
  marginTop,
  height,
  width,
  style,
}: PanelLayoutProps) => {
  const { colors } = usePaperTheme();
  return (
    <View style={[{ padding, marginTop, height, width }, style]}>
      <View
        style={[
          StyleSheet.absoluteFill,
          styles.background,
          { backgroundColor: backgroundColor ?? colors.white, opacity: opacityBackground },
        ]}
      />
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ background: { zIndex: -1, borderRadius: 14 } });
