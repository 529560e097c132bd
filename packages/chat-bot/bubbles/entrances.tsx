import { useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { between, useEntrance } from '../frame/presence';
import type { Side } from './ChatBox';

type Props = { isAnimated: boolean; side: Side; children: ReactNode };

const outside = (side: Side) => (side === 'left' ? -80 : 80);

const SlidingFace = ({ side, children }: Omit<Props, 'isAnimated'>) => {
  const progress = useEntrance({ damping: 15 }, undefined, false);
  return (
    <Animated.View style={{ transform: [{ translateX: between(progress, outside(side), 0) }] }}>
      {children}
    </Animated.View>
  );
};

/** A message stops being new when the next one comes; what stands in it must not start afresh. */
const useFirst = (isAnimated: boolean) => useState(isAnimated)[0];

export const AvatarWrapperAnimation = ({ isAnimated, ...props }: Props) =>
  useFirst(isAnimated) ? <SlidingFace {...props} /> : <View>{props.children}</View>;

export const LoadingWrapperAnimation = ({ isAnimated, side, children }: Props) => {
  const progress = useEntrance(isAnimated ? { delay: 200, damping: 15 } : { duration: 0 }, {
    duration: 300,
  });
  return (
    <Animated.View
      style={[
        styles.loading,
        {
          opacity: progress,
          transform: [
            { translateX: between(progress, outside(side), 0) },
            { scale: between(progress, 0.5, 1) },
          ],
        },
      ]}
    >
      {children}
    </Animated.View>
  );
};

const FadingContent = ({ side, children }: Omit<Props, 'isAnimated'>) => {
  const opacity = useEntrance(
    { delay: side === 'right' ? 400 : 0, duration: 200 },
    { duration: 0 },
  );
  return (
    <Animated.View style={[styles.content, styles[side], { opacity }]}>{children}</Animated.View>
  );
};

export const ChatContentWrapperAnimation = ({ isAnimated, side, children }: Props) =>
  useFirst(isAnimated) ? (
    <FadingContent side={side}>{children}</FadingContent>
  ) : (
    <View style={[styles.content, styles[side]]}>{children}</View>
  );

const styles = StyleSheet.create({
  // Behind the face, from where they come.
  loading: { flexDirection: 'row', alignItems: 'center', zIndex: -1 },
  content: { flex: 1 },
  left: { alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
});
