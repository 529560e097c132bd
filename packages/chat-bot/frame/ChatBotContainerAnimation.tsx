import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useMotion } from '@talkvane/themes';

type Props = { children: ReactNode; /** Of the notice, or 0. */ noticeHeight: number };

/** Makes room for the notice at the lower edge. */
export const ChatBotContainerAnimation = ({ children, noticeHeight }: Props) => {
  const { enter } = useMotion();
  const [paddingBottom] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const move = Animated.timing(paddingBottom, {
      toValue: noticeHeight,
      delay: noticeHeight ? 200 : 0,
      duration: enter,
      useNativeDriver: false,
    });
    move.start();
    return () => move.stop();
  }, [paddingBottom, noticeHeight, enter]);
  return <Animated.View style={[styles.fill, { paddingBottom }]}>{children}</Animated.View>;
};

const styles = StyleSheet.create({ fill: { flex: 1, width: '100%' } });
