import type { ComponentProps, PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColors } from '../provider';
import { fillsRoom } from './fills-room';
import { LessonImage } from './LessonImage';
import { useIsLandscape } from './useIsLandscape';

type Props = PropsWithChildren<ComponentProps<typeof LessonImage>> & {
  /** Whether there is only something to read, which lies on a sheet of its own on wide windows. */
  isText?: boolean;
};

/** A lesson's picture above what belongs to it; where the window is wide, both lie side by side. */
export const PictureAndText = ({ isText = false, children, ...picture }: Props) => {
  const colors = useColors();
  const isLandscape = useIsLandscape();
  if (!isLandscape) {
    return (
      <>
        <LessonImage {...picture} />
        {children}
      </>
    );
  }
  return (
    <View style={[fillsRoom, styles.table]}>
      {!!picture.imageUrl && (
        <View style={styles.half}>
          <LessonImage {...picture} showBanner={false} style={styles.picture} />
        </View>
      )}
      <View
        style={[
          picture.imageUrl ? styles.half : styles.whole,
          isText && [styles.sheet, { backgroundColor: colors.background }],
        ]}
      >
        {children}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  table: { flexDirection: 'row', alignItems: 'center', gap: 15, padding: 15 },
  half: { flex: 1, maxWidth: 560 },
  whole: { width: '100%', maxWidth: 850 },
  picture: { marginTop: 0, marginBottom: 0 },
  sheet: { borderRadius: 8, paddingHorizontal: 8, paddingBottom: 24 },
});
