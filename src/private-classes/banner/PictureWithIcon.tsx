import { useDimension } from '@talkvane/themes';
import type { ReactNode } from 'react';
import { ImageBackground, StyleSheet, View, type ImageSourcePropType } from 'react-native';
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
        <ImageBackground
          source={source}
          resizeMode="cover"
          style={{ height }}
          // The app's own pictures would bring their size along.
          imageStyle={styles.cover}
        >
          {veil}
        </ImageBackground>
        <View style={styles.icon}>
          <PrivateClassIcon />
        </View>
      </View>
      <View style={isLargeScreen && styles.texts}>{children}</View>
    </View>
  );
};

const styles = StyleSheet.create({
  cover: { width: '100%', height: '100%' },
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  place: { zIndex: 1 },
  // The icon reaches below the picture.
  beside: { width: '40%', marginBottom: 42 },
  texts: { flex: 1 },
  icon: { position: 'absolute', left: 16, bottom: -26 },
});
