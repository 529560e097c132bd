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
import { glide } from '@talkvane/themes';

const Presence = createContext({ isPresent: true, leave: () => {} });

/**
 * Keeps a child that was taken out until it has played its exit; what takes its place waits for
 * that. The child ends its exit by `useEntrance`.
 */
export const PresenceGroup = ({ children }: { children: ReactElement | false | null }) => {
  const wanted = children || undefined;
  const [shown, setShown] = useState(wanted);
  const isPresent = !!wanted && (!shown || shown.key === wanted.key);
  if (isPresent && shown !== wanted) setShown(wanted);
  const presence = useMemo(() => ({ isPresent, leave: () => setShown(undefined) }), [isPresent]);
  return <Presence value={presence}>{isPresent ? wanted : shown}</Presence>;
};

/** False while the child around it plays its exit. */
export const useIsPresent = () => useContext(Presence).isPresent;

type Move = Parameters<typeof glide>[2];

/**
 * Goes from 0 to 1 as its owner appears, and back before the owner goes. Of several in one child,
 * the one that `lasts` decides when the child is gone.
 */
export const useEntrance = (enter: Move, exit: Move = { duration: 200 }, lasts = true) => {
  const { isPresent, leave } = useContext(Presence);
  const [value] = useState(() => new Animated.Value(0));
  const moves = useRef({ enter, exit });

  useEffect(() => {
    const { enter, exit } = moves.current;
    const move = glide(value, isPresent ? 1 : 0, isPresent ? enter : exit);
    move.start(({ finished }) => {
      if (finished && !isPresent && lasts) leave();
    });
    return () => move.stop();
  }, [value, isPresent, leave, lasts]);
  return value;
};

export const between = (value: Animated.Value, from: number, to: number) =>
  value.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
