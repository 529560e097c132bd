import { useAnimatedTo } from '@talkvane/themes';
import type { ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

type Props = { children: ReactNode; style?: StyleProp<ViewStyle> };

/** Scales its content up when it appears, with a spring that overshoots a little. */
export const SpringIn = ({ children, style }: Props) => {
  const scale = useAnimatedTo(1, { from: 0.5, damping: 16, stiffness: 340 });
  return <Animated.View style={[style, { transform: [{ scale }] }]}>{children}</Animated.View>;
};
