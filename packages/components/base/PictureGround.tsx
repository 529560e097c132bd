import type { ReactNode } from 'react';
import {
  Image,
  StyleSheet,
  View,
  type ImageProps,
  type ImageStyle,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

type Props = Omit<ImageProps, 'style' | 'children'> & {
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  children?: ReactNode;
};

/** A picture as the ground of what stands on it. */
export const PictureGround = ({ style, imageStyle, children, ...picture }: Props) => (
  <View style={style}>
    <Image {...picture} style={[StyleSheet.absoluteFill, styles.picture, imageStyle]} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  // The app's own pictures would bring their size along.
  picture: { width: 'auto', height: 'auto' },
});
