import { space, useDimension } from '@talkvane/themes';
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

export const TeacherFeedbackHeader = ({ children }: { children: ReactNode }) => (
  <View style={styles.band}>
    {useDimension().isLargeScreen && (
      <Image aria-hidden source={require('../images/letter.png')} style={styles.picture} />
    )}
    <View style={styles.words}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    padding: space.m,
    backgroundColor: '#CFE4FF',
  },
  picture: { width: 200, height: 150 },
  words: { flex: 1 },
});
