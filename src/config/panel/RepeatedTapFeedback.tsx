import { useEffect, useState, type ReactNode } from 'react';
import { Pressable } from 'react-native';

const TAP_TIMEOUT_MS = 500;

type Props = { onPress: () => void; numberOfTaps: number; children?: ReactNode };

/**
 * Calls `onPress` after `numberOfTaps` quick taps. Shows no feedback, because the gesture is for testers
 * only.
 */
export const RepeatedTapFeedback = ({ onPress, numberOfTaps, children }: Props) => {
  const [taps, setTaps] = useState(0);

  useEffect(() => {
    if (taps >= numberOfTaps) onPress();
    if (!taps) return;
    const timer = setTimeout(() => setTaps(0), TAP_TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, [taps, numberOfTaps, onPress]);

  return (
    <Pressable accessible={false} tabIndex={-1} onPress={() => setTaps((count) => count + 1)}>
      {children}
    </Pressable>
  );
};
