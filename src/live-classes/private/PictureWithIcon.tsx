import type { ReactNode } from 'react';
import { ImageBackground, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { PrivateClassIcon } from './frame';

type Props = { source: ImageSourcePropType; height: number; children?: ReactNode };

export const PictureWithIcon = ({ source, height, children }: Props) => (
  <View style={styles.place}>
    <ImageBackground source={source} resizeMode="cover" style={{ height }}>
      {children}
    </ImageBackground>
    <View style={styles.icon}>
      <PrivateClassIcon />
    </View>
  </View>
);

const styles = StyleSheet.create({
  place: { zIndex: 1 },
  icon: { position: 'absolute', left: 16, bottom: -26 },
});
