import { isWebPlatform, useMotion } from '@talkvane/themes';
import { useCallback, useRef, useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { HOME_WIDTH } from '../ui/width';

/** What a wide window needs beside the home's content for a button that lies above it. */
const ROOM = 90;
/** Less than this is a finger that rests. */
const SLIP = 12;

/** A button that lies above the page makes way while students read on, and is back on their way up. */
export const useAside = () => {
  const { change } = useMotion();
  const [away] = useState(() => new Animated.Value(0));
  const last = useRef({ y: 0, isAway: false });

  const move = useCallback(
    (isAway: boolean) => {
      if (isAway === last.current.isAway) return;
      last.current.isAway = isAway;
      Animated.timing(away, {
        toValue: isAway ? ROOM : 0,
        duration: change,
        useNativeDriver: !isWebPlatform,
      }).start();
    },
    [away, change],
  );
  const follow = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
      const { y } = contentOffset;
      const moved = y - last.current.y;
      if (Math.abs(moved) < SLIP) return;
      last.current.y = y;
      const isInTheWay = layoutMeasurement.width < HOME_WIDTH + 2 * ROOM;
      // The page ends with room for the button.
      const isAtEnd = y + layoutMeasurement.height > contentSize.height - ROOM;
      move(isInTheWay && moved > 0 && y > 0 && !isAtEnd);
    },
    [move],
  );
  const comeBack = useCallback(() => move(false), [move]);
  const opacity = away.interpolate({ inputRange: [0, ROOM], outputRange: [1, 0] });
  return { follow, comeBack, style: { opacity, transform: [{ translateX: away }] } };
};
