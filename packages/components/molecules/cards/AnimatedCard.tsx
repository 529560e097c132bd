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
import { corner } from '@talkvane/themes';

type AnimatedCardProps = Pick<ViewProps, 'onLayout' | 'children'> & {
  backgroundColor?: ColorValue;
  /** Driven by the owner from 0 to 1, as the card rises into its place. */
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

/** A card of up to three parts that comes in with a movement. */
export const AnimatedCard = Object.assign(Card, { Header, Body, Actions });

const styles = StyleSheet.create({
  card: { borderRadius: corner.card, overflow: 'hidden' },
  body: { flexGrow: 1, paddingHorizontal: 32, paddingTop: 32 },
  actions: { alignItems: 'flex-start', padding: 32 },
});
