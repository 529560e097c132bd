import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColors } from '../../ui';

/** The outlines of two cards, with what there is to say laid over them. */
export default function EmptyCarousel({ children }: { children?: ReactNode }) {
  const card = [styles.card, { backgroundColor: useColors().emptyCard }];
  return (
    <View style={styles.row}>
      <View style={card} />
      <View style={card} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 24, marginTop: 21, overflow: 'hidden' },
  card: { width: '65%', height: 340, flexShrink: 0, borderRadius: 8 },
});
