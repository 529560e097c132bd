import { useState } from 'react';
import { Animated, Dimensions, StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { Skeleton } from '@talkvane/components';
import { useStyledTheme } from '@talkvane/themes';
import { useEntrance } from './presence';

const ROW = 100;

/** The bars go before their ground, so that they never lie over the words that follow. */
const GROUND = { inputRange: [0, 0.6, 1], outputRange: [0, 1, 1] };
const BARS = { inputRange: [0, 0.6, 1], outputRange: [0, 0, 1] };

const drawRows = (height: number) =>
  Array.from({ length: Math.max(Math.floor(height / ROW) - 1, 0) }, () => ({
    height: Math.floor(Math.random() * 80) + 60,
    width: `${Math.floor(Math.random() * 35) + 50}%` as const,
  }));

/** A conversation in bars, over the place of the true one. */
export const ChatBotConversationLoading = () => {
  const { color } = useStyledTheme();
  const progress = useEntrance({ duration: 200 }, { duration: 300 });
  // Those that the page has no room for are cut off at its top.
  const [rows] = useState(() => drawRows(Dimensions.get('window').height));
  // The true input may come first: it takes the place of its bar, and the others stay as they are.
  const [height, setHeight] = useState<number>();
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height);
  const bot = { backgroundColor: color.background, gradientColor: color.light1 };
  const student = { backgroundColor: color.primary, gradientColor: color.primaryDark };
  return (
    <Animated.View
      onLayout={measure}
      pointerEvents="none"
      style={[
        StyleSheet.absoluteFill,
        styles.cover,
        { backgroundColor: color.lightPrimary, opacity: progress.interpolate(GROUND) },
        !!height && { height, bottom: 'auto' },
      ]}
    >
      <Animated.View style={[styles.bars, { opacity: progress.interpolate(BARS) }]}>
        {rows.map(({ height, width }, index) => {
          const look = index % 2 ? student : bot;
          const bar = <Skeleton {...look} height={height} width={width} radius={12} />;
          const face = <Skeleton {...look} height={40} width={40} radius={20} />;
          return (
            <View key={index} style={[styles.row, index % 2 === 1 && styles.right]}>
              {index % 2 ? bar : face}
              {index % 2 ? face : bar}
            </View>
          );
        })}
        <View style={[styles.row, styles.input]}>
          <View style={styles.field}>
            <Skeleton {...bot} height={48} radius={24} />
          </View>
          <Skeleton {...bot} height={40} width={40} radius={20} />
        </View>
      </Animated.View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  cover: { overflow: 'hidden' },
  bars: { flex: 1, justifyContent: 'flex-end', paddingHorizontal: 16, gap: 24 },
  row: { flexDirection: 'row', gap: 12 },
  right: { justifyContent: 'flex-end' },
  input: { alignItems: 'center', paddingBottom: 12 },
  field: { flex: 1 },
});
