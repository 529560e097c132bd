import { PictureGround } from '@talkvane/components';
import { useDimension } from '@talkvane/themes';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { PrivateClassIcon } from './frame';

type Props = {
  source: ImageSourcePropType;
  height: number;
  /** What lies over the picture. */
  veil?: ReactNode;
  /** What stands below the picture, and beside it where there is room. */
  children: ReactNode;
};

export const PictureWithIcon = ({ source, height, veil, children }: Props) => {
  const { isLargeScreen } = useDimension();
  return (
    <View style={isLargeScreen && styles.row}>
      <View style={[styles.place, isLargeScreen && styles.beside]}>
        <PictureGround source={source} resizeMode="cover" style={{ height }}>
          {veil}
        </PictureGround>
        <View style={styles.icon}>
          <PrivateClassIcon />
        </View>
      </View>
      <View style={isLargeScreen && styles.texts}>{children}</View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  place: { zIndex: 1 },
  // The icon reaches below the picture.
  beside: { width: '40%', marginBottom: 42 },
  texts: { flex: 1 },
  icon: { position: 'absolute', left: 16, bottom: -26 },
});
