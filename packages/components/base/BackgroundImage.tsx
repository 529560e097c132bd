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

export const BackgroundImage = ({ style, imageStyle, children, ...image }: Props) => (
  <View style={style}>
    <Image {...image} style={[StyleSheet.absoluteFill, styles.image, imageStyle]} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  // Makes bundled images fill the view. By default, React Native renders them in their original size.
  image: { width: 'auto', height: 'auto' },
});
