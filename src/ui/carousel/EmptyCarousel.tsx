import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColors } from '../look/palette';

/** The outlines of two cards, with a message on top of them. */
export default function EmptyCarousel({ children }: { children?: ReactNode }) {
  const card = [styles.card, { backgroundColor: useColors().emptyCard }];
  return (
    <View style={styles.row}>
      <View style={styles.cards}>
        <View style={card} />
        <View style={card} />
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 340, marginTop: 21, overflow: 'hidden' },
  cards: { ...StyleSheet.absoluteFill, flexDirection: 'row', gap: 24 },
  card: { width: '65%', flexShrink: 0, borderRadius: 8 },
});
