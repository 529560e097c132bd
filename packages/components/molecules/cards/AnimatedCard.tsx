import type { ReactNode } from 'react';
import {
  Animated,
  StyleSheet,
  View,
  type ColorValue,
  type StyleProp,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { radii } from '@talkvane/themes';

type AnimatedCardProps = Pick<ViewProps, 'onLayout' | 'children'> & {
  backgroundColor?: ColorValue;
  /** The parent component animates this value from 0 to 1, to make the card fade in and move up. */
  animationRef: Animated.Value;
  style?: StyleProp<ViewStyle>;
};

type PartProps = { style?: StyleProp<ViewStyle>; children?: ReactNode };

const Header = ({ children }: Pick<PartProps, 'children'>) => <View>{children}</View>;
const Body = ({ style, children }: PartProps) => (
  <View style={[styles.body, style]}>{children}</View>
);
const Actions = ({ style, children }: PartProps) => (
  <View style={[styles.actions, style]}>{children}</View>
);

const Card = ({ backgroundColor, animationRef, style, ...rest }: AnimatedCardProps) => {
  const translateY = animationRef.interpolate({ inputRange: [0, 1], outputRange: [24, 0] });
  return (
    <Animated.View
      {...rest}
      style={[
        styles.card,
        { backgroundColor, opacity: animationRef, transform: [{ translateY }] },
        style,
      ]}
    />
  );
};

/** A card that fades in. Its content goes into `AnimatedCard.Header`, `Body` and `Actions`. */
export const AnimatedCard = Object.assign(Card, { Header, Body, Actions });

const styles = StyleSheet.create({
  card: { borderRadius: radii.card, overflow: 'hidden' },
  body: { flexGrow: 1, paddingHorizontal: 32, paddingTop: 32 },
  actions: { alignItems: 'flex-start', padding: 32 },
});
