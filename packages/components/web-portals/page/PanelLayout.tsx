import type { ReactNode } from 'react';
import {
  StyleSheet,
  View,
  type ColorValue,
  type DimensionValue,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useToolkitTheme } from '@talkvane/themes';

export type PanelLayoutProps = {
  children?: ReactNode;
  padding?: number;
  backgroundColor?: ColorValue;
  /** The opacity of the background alone. */
  opacityBackground?: number;
  marginTop?: number;
  height?: DimensionValue;
  width?: DimensionValue;
  style?: StyleProp<ViewStyle>;
};

/** A panel whose ground may be see-through while its content isn't. */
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
  const { colors } = useToolkitTheme();
  return (
    <View style={[{ padding, marginTop, height, width }, style]}>
      <View
        style={[
          StyleSheet.absoluteFill,
          styles.ground,
          { backgroundColor: backgroundColor ?? colors.white, opacity: opacityBackground },
        ]}
      />
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ ground: { zIndex: -1, borderRadius: 14 } });
