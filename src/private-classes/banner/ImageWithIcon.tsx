import { BackgroundImage } from '@talkvane/components';
import { useDimension } from '@talkvane/themes';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { PrivateClassIcon } from './frame';

type Props = {
  source: ImageSourcePropType;
  height: number;
  /** Rendered on top of the image. */
  overlay?: ReactNode;
  /** Rendered below the image, or next to it in wide windows. */
  children: ReactNode;
};

export const ImageWithIcon = ({ source, height, overlay, children }: Props) => {
  const { isLargeScreen } = useDimension();
  return (
    <View style={isLargeScreen && styles.row}>
      <View style={[styles.image, isLargeScreen && styles.beside]}>
        <BackgroundImage source={source} resizeMode="cover" style={{ height }}>
          {overlay}
        </BackgroundImage>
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
  image: { zIndex: 1 },
  // Leaves room for the icon, which sticks out below the image.
  beside: { width: '40%', marginBottom: 42 },
  texts: { flex: 1 },
  icon: { position: 'absolute', left: 16, bottom: -26 },
});
