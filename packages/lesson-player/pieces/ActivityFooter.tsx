import type { PropsWithChildren } from 'react';
import {
  Platform,
  StyleSheet,
  View,
  type StyleProp,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { SafeAreaView as EdgeView, type Edge } from 'react-native-safe-area-context';
import { useColors } from '../provider';
import { extraSmallPaddingVerticalBox, mediumPaddingHorizontalBox } from './styles';

/** Adds padding for the safe area at the given `edges`. Without `edges`, it is a plain `View`. */
export const SafeAreaView = ({ edges = [], ...props }: ViewProps & { edges?: Edge[] }) =>
  edges.length ? <EdgeView edges={edges} {...props} /> : <View {...props} />;

type FooterProps = PropsWithChildren<{ style?: StyleProp<ViewStyle>; safeArea?: boolean }>;

/** The bar at the bottom of an activity. */
export const ActivityFooter = ({ children, style, safeArea = true }: FooterProps) => {
  const colors = useColors();
  return (
    <SafeAreaView
      edges={safeArea ? ['bottom'] : []}
      style={[
        styles.footer,
        mediumPaddingHorizontalBox,
        extraSmallPaddingVerticalBox,
        { backgroundColor: colors.grayLight },
        style,
      ]}
    >
      {children}
    </SafeAreaView>
  );
};

const ButtonContainer = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[styles.button, style]} />
);
ActivityFooter.ButtonContainer = ButtonContainer;

const styles = StyleSheet.create({
  footer: { alignItems: 'center' },
  button: { marginVertical: 6, width: Platform.OS === 'web' ? 'auto' : '100%' },
});
