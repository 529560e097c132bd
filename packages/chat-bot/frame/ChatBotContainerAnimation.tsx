import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useMotion } from '@talkvane/themes';

type Props = { children: ReactNode; hasError: boolean };

/** Makes room for the notice at the lower edge. */
export const ChatBotContainerAnimation = ({ children, hasError }: Props) => {
  const { enter } = useMotion();
  const [paddingBottom] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const move = Animated.timing(paddingBottom, {
      toValue: hasError ? 48 : 0,
      delay: hasError ? 200 : 0,
      duration: enter,
      useNativeDriver: false,
    });
    move.start();
    return () => move.stop();
  }, [paddingBottom, hasError, enter]);
  return <Animated.View style={[styles.fill, { paddingBottom }]}>{children}</Animated.View>;
};

const styles = StyleSheet.create({ fill: { flex: 1, width: '100%' } });
