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
 * Keeps a removed child until its exit animation (`usePresenceAnimation`) ends. A new child waits until then.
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

/** False while the child of `AnimatePresence` around the caller plays its exit animation. */
export const useIsPresent = () => useContext(Presence).isPresent;

type Move = Parameters<typeof animateTo>[2];

/**
 * Animates from 0 to 1 on mount, and back to 0 before the child is removed. If a child has several
 * animations, `removesChild` is true for the longest one only, because its end removes the child.
 */
export const usePresenceAnimation = (
  enter: Move,
  exit: Move = { duration: 200 },
  removesChild = true,
) => {
  const { isPresent, removeChild } = useContext(Presence);
  const [value] = useState(() => new Animated.Value(0));
  const moves = useRef({ enter, exit });

  useEffect(() => {
    const { enter, exit } = moves.current;
    const move = animateTo(value, isPresent ? 1 : 0, isPresent ? enter : exit);
    move.start(({ finished }) => {
      if (finished && !isPresent && removesChild) removeChild();
    });
    return () => move.stop();
  }, [value, isPresent, removeChild, removesChild]);
  return value;
};

export const between = (value: Animated.Value, from: number, to: number) =>
  value.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
