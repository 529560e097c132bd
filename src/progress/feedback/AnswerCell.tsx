import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AvatarIcon } from '../../profile/avatar/AvatarIcon';

type Props = { personId: number; imageDirection?: 'left' | 'right'; children: ReactNode };

/** One person's messages, next to their avatar. */
export const AnswerCell = ({ personId, imageDirection = 'left', children }: Props) => (
  <View style={[styles.row, imageDirection === 'right' && styles.reversed]}>
    <AvatarIcon personId={personId} size={40} style={styles.image} />
    <View style={styles.column}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  reversed: { flexDirection: 'row-reverse' },
  image: { marginTop: 5 },
  column: { flex: 1, gap: 10 },
});
