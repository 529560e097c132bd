import { useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { between, usePresenceAnimation } from '../frame/presence';
import type { Side } from './ChatBox';

type Props = { isAnimated: boolean; side: Side; children: ReactNode };

const startOffset = (side: Side) => (side === 'left' ? -80 : 80);

const SlidingAvatar = ({ side, children }: Omit<Props, 'isAnimated'>) => {
  const progress = usePresenceAnimation({ damping: 15 }, undefined, false);
  return (
    <Animated.View style={{ transform: [{ translateX: between(progress, startOffset(side), 0) }] }}>
      {children}
    </Animated.View>
  );
};

/** Ignores later changes of `isAnimated`, because they would remount the content. */
const useInitialValue = (isAnimated: boolean) => useState(isAnimated)[0];

export const AvatarWrapperAnimation = ({ isAnimated, ...props }: Props) =>
  useInitialValue(isAnimated) ? <SlidingAvatar {...props} /> : <View>{props.children}</View>;

export const LoadingWrapperAnimation = ({ isAnimated, side, children }: Props) => {
  const progress = usePresenceAnimation(
    isAnimated ? { delay: 200, damping: 15 } : { duration: 0 },
    {
      duration: 300,
    },
  );
  return (
    <Animated.View
      style={[
        styles.loading,
        {
          opacity: progress,
          transform: [
            { translateX: between(progress, startOffset(side), 0) },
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
  const opacity = usePresenceAnimation(
    { delay: side === 'right' ? 400 : 0, duration: 200 },
    { duration: 0 },
  );
  return (
    <Animated.View style={[styles.content, styles[side], { opacity }]}>{children}</Animated.View>
  );
};

export const ChatContentWrapperAnimation = ({ isAnimated, side, children }: Props) =>
  useInitialValue(isAnimated) ? (
    <FadingContent side={side}>{children}</FadingContent>
  ) : (
    <View style={[styles.content, styles[side]]}>{children}</View>
  );

const styles = StyleSheet.create({
  // Places the loading dots behind the avatar, because they slide out from there.
  loading: { flexDirection: 'row', alignItems: 'center', zIndex: -1 },
  content: { flex: 1 },
  left: { alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
});
