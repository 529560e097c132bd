import { StyleSheet, View, type ViewProps } from 'react-native';
import { LinearGradient } from '@talkvane/platform';

type ViewGradiantBackgroundProps = Omit<ViewProps, 'opacity'> & {
  /** The color at the left edge. */
  colorX0: string;
  /** The color at the right edge. */
  colorX1: string;
  opacity?: number;
};

export const ViewGradiantBackground = ({
  colorX0,
  colorX1,
  opacity = 1,
  children,
  ...view
}: ViewGradiantBackgroundProps) => (
  <View {...view}>
    <LinearGradient
      colors={[colorX0, colorX1]}
      isHorizontal
      style={[StyleSheet.absoluteFill, styles.behind, { opacity }]}
    />
    {children}
  </View>
);

const styles = StyleSheet.create({ behind: { zIndex: -1 } });
