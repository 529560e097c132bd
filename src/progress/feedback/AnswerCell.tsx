import { Avatar } from '@talkvane/components';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = { personId?: number; imageDirection?: 'left' | 'right'; children: ReactNode };

/** What one person says, beside their picture. */
export const AnswerCell = ({ imageDirection = 'left', children }: Props) => (
  <View style={[styles.row, imageDirection === 'right' && styles.reversed]}>
    <Avatar size={40} loading={false} style={styles.picture} />
    <View style={styles.column}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  reversed: { flexDirection: 'row-reverse' },
  picture: { marginTop: 5 },
  column: { flex: 1 },
});
