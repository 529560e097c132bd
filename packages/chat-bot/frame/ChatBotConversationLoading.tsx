import { useState } from 'react';
import { Animated, StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { Skeleton } from '@talkvane/components';
import { useStyledTheme } from '@talkvane/themes';
import { usePresenceAnimation } from './presence';

const ROW = 100;

const renderRows = (height: number) =>
  Array.from({ length: Math.max(Math.floor(height / ROW) - 1, 0) }, () => ({
    height: Math.floor(Math.random() * 80) + 60,
    width: `${Math.floor(Math.random() * 35) + 50}%` as const,
  }));

/** A skeleton of a conversation, which covers the real one while it loads. */
export const ChatBotConversationLoading = () => {
  const { color } = useStyledTheme();
  const opacity = usePresenceAnimation({ duration: 200 }, { duration: 300 });
  const [rows, setRows] = useState<ReturnType<typeof renderRows>>([]);
  const measure = ({ nativeEvent }: LayoutChangeEvent) =>
    setRows(renderRows(nativeEvent.layout.height));
  const bot = { backgroundColor: color.background, gradientColor: color.light1 };
  const student = { backgroundColor: color.primary, gradientColor: color.primaryDark };
  return (
    <Animated.View
      onLayout={measure}
      pointerEvents="none"
      style={[
        StyleSheet.absoluteFill,
        styles.cover,
        { backgroundColor: color.lightPrimary, opacity },
      ]}
    >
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
  );
};

const styles = StyleSheet.create({
  cover: { overflow: 'hidden', justifyContent: 'flex-end', paddingHorizontal: 16, gap: 24 },
  row: { flexDirection: 'row', gap: 12 },
  right: { justifyContent: 'flex-end' },
  input: { alignItems: 'center', paddingBottom: 12 },
  field: { flex: 1 },
});
