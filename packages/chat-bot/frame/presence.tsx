import {
  createContext,
  useContext,
  useEffect,
  useMemo,
  useRef,
  useState,
  type ReactElement,
} from 'react';
import { Animated } from 'react-native';
import { animateTo } from '@talkvane/themes';

const Presence = createContext({ isPresent: true, removeChild: () => {} });

/**
 * Keeps showing a removed child until its exit animation (`usePresenceAnimation`) ends. The next child
 * appears only then.
 */
export const AnimatePresence = ({ children }: { children: ReactElement | false | null }) => {
  const nextChild = children || undefined;
  const [shown, setShown] = useState(nextChild);
  const isPresent = !!nextChild && (!shown || shown.key === nextChild.key);
  if (isPresent && shown !== nextChild) setShown(nextChild);
  const presence = useMemo(
    () => ({ isPresent, removeChild: () => setShown(undefined) }),
    [isPresent],
  );
  return <Presence value={presence}>{isPresent ? nextChild : shown}</Presence>;
};

/** False while the surrounding `AnimatePresence` plays the exit animation of its child. */
export const useIsPresent = () => useContext(Presence).isPresent;

type AnimationConfig = Parameters<typeof animateTo>[2];

/**
 * Returns a value that animates from 0 to 1 on mount, and back to 0 when `AnimatePresence` removes the child.
 * With `removesChild`, the child unmounts when this animation ends. If a child has several animations, set it
 * only for the longest one.
 */
export const usePresenceAnimation = (
  enter: AnimationConfig,
  exit: AnimationConfig = { duration: 200 },
  removesChild = true,
) => {
  const { isPresent, removeChild } = useContext(Presence);
  const [value] = useState(() => new Animated.Value(0));
  const configs = useRef({ enter, exit });

  useEffect(() => {
    const { enter, exit } = configs.current;
    const animation = animateTo(value, isPresent ? 1 : 0, isPresent ? enter : exit);
    animation.start(({ finished }) => {
      if (finished && !isPresent && removesChild) removeChild();
    });
    return () => animation.stop();
  }, [value, isPresent, removeChild, removesChild]);
  return value;
};

export const between = (value: Animated.Value, from: number, to: number) =>
  value.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
