import { useEffect, useState, type ReactNode } from 'react';
import { Pressable } from 'react-native';

const QUICK_MS = 500;

type Props = { onPress: () => void; numberOfTaps: number; children?: ReactNode };

/** Calls `onPress` once something was tapped often enough in quick succession, and looks like nothing. */
export const RepeatedTapFeedback = ({ onPress, numberOfTaps, children }: Props) => {
  const [taps, setTaps] = useState(0);

  useEffect(() => {
    if (taps >= numberOfTaps) onPress();
    if (!taps) return;
    const timer = setTimeout(() => setTaps(0), QUICK_MS);
    return () => clearTimeout(timer);
  }, [taps, numberOfTaps, onPress]);

  return (
    // Hidden from readers and the keyboard, as it is from the eye.
    <Pressable accessible={false} tabIndex={-1} onPress={() => setTaps((count) => count + 1)}>
      {children}
    </Pressable>
  );
};
