import { space, useDimension } from '@talkvane/themes';
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

/** Begins what a teacher wrote to the student. */
export const LetterHead = ({ children }: { children: ReactNode }) => {
  const { isMobile } = useDimension();
  return (
    <View style={[styles.band, !isMobile && styles.row]}>
      <Image aria-hidden source={require('../images/letter.png')} style={styles.picture} />
      <View style={!isMobile && styles.words}>{children}</View>
    </View>
  );
};

const styles = StyleSheet.create({
  band: { gap: space.m, padding: space.m, paddingBottom: space.l, backgroundColor: '#CFE4FF' },
  row: { flexDirection: 'row', alignItems: 'center', paddingBottom: space.m },
  picture: { width: 200, height: 150, alignSelf: 'center' },
  words: { flex: 1 },
});
