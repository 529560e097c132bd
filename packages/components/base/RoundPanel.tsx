import { StyleSheet, View, type ViewProps } from 'react-native';

type RoundPanelProps = ViewProps & { shadow?: 'small' | 'large' };

export const RoundPanel = ({ shadow = 'large', style, ...rest }: RoundPanelProps) => (
  <View {...rest} style={[styles.panel, styles[shadow], style]} />
);

// The common shadow properties. React Native for Web needs them in the same style as `shadowColor`.
const commonShadow = { shadowOffset: { width: 0, height: 0 }, shadowOpacity: 0.1 };

const styles = StyleSheet.create({
  panel: { borderRadius: 16, margin: 20, elevation: 1 },
  small: { ...commonShadow, shadowColor: 'rgb(153, 153, 153)', shadowRadius: 16 },
  large: { ...commonShadow, shadowColor: 'rgb(0, 0, 0)', shadowRadius: 24 },
});

export default RoundPanel;
