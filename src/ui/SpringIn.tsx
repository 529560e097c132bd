import { isWebPlatform, useIsStill } from '@talkvane/themes';
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

type Props = { children: ReactNode; style?: StyleProp<ViewStyle> };

/** What was earned springs up once, a little too far first. */
export const SpringIn = ({ children, style }: Props) => {
  const isStill = useIsStill();
  const [scale] = useState(() => new Animated.Value(isStill ? 1 : 0.5));
  useEffect(() => {
    const spring = Animated.spring(scale, {
      toValue: 1,
      friction: 5,
      tension: 70,
      useNativeDriver: !isWebPlatform,
    });
    if (isStill) scale.setValue(1);
    else spring.start();
    return () => spring.stop();
  }, [scale, isStill]);
  return <Animated.View style={[style, { transform: [{ scale }] }]}>{children}</Animated.View>;
};
