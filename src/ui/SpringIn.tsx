import { useMoving } from '@talkvane/themes';
import type { ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

type Props = { children: ReactNode; style?: StyleProp<ViewStyle> };

/** What was earned springs up once, a little too far first. */
export const SpringIn = ({ children, style }: Props) => {
  const scale = useMoving(1, { from: 0.5, damping: 16, stiffness: 340 });
  return <Animated.View style={[style, { transform: [{ scale }] }]}>{children}</Animated.View>;
};
