import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useMotion } from '@talkvane/themes';

/** Room for something this high, which opens and closes without a jump. */
export const useRoom = (height: number, delay = 0) => {
  const { enter } = useMotion();
  const [room] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const move = Animated.timing(room, {
      toValue: height,
      delay: height ? delay : 0,
      duration: enter,
      useNativeDriver: false,
    });
    move.start();
    return () => move.stop();
  }, [room, height, delay, enter]);
  return room;
};

type Props = { children: ReactNode; hasError: boolean; noticeHeight: number };

/** Makes room for the notice at the lower edge. */
export const ChatBotContainerAnimation = ({ children, hasError, noticeHeight }: Props) => {
  const paddingBottom = useRoom(hasError ? noticeHeight : 0, 200);
  return <Animated.View style={[styles.fill, { paddingBottom }]}>{children}</Animated.View>;
};

const styles = StyleSheet.create({ fill: { flex: 1, width: '100%' } });
