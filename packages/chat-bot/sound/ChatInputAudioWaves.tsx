import { useEffect, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

const STEP_MS = 200;
const IDLE_HEIGHT = 4;
const [LOWEST, HIGHEST] = [5, 25];

/** Each bar is a little higher or lower than the previous one. */
const nextHeight = (last: number) =>
  Math.min(Math.max(last + Math.floor(Math.random() * 5) - 2, LOWEST), HIGHEST);

type Props = { width: number; isActive: boolean; style?: StyleProp<ViewStyle> };

/** Random bars that move from right to left while the student records. */
export const ChatInputAudioWaves = ({ width, isActive, style }: Props) => {
  const count = Math.floor(width / 6);
  const [heights, setHeights] = useState<number[]>([]);
  useEffect(() => {
    if (!isActive) return;
    const timer = setInterval(
      () => setHeights((all) => [...all, nextHeight(all.at(-1) ?? IDLE_HEIGHT)].slice(-200)),
      STEP_MS,
    );
    return () => {
      clearInterval(timer);
      setHeights([]);
    };
  }, [isActive]);
  return (
    <View aria-hidden style={[styles.row, style]}>
      {Array.from({ length: count }, (_, index) => (
        <View
          key={index}
          style={[styles.bar, { height: heights.at(index - count) ?? IDLE_HEIGHT }]}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  bar: { width: 3, borderRadius: 2, backgroundColor: '#FFFFFF' },
});
