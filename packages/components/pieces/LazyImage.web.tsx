import type { ImageProps, ImageStyle } from 'react-native';
import { unstable_createElement } from 'react-native-web';

type Props = Pick<ImageProps, 'resizeMode' | 'style' | 'onError' | 'aria-hidden'> & {
  source: { uri: string };
};

/**
 * An image that the browser loads when it comes close to the viewport. React Native for Web's `Image` would
 * load it at once.
 */
export const LazyImage = ({ source, resizeMode = 'cover', style, ...rest }: Props) =>
  unstable_createElement('img', {
    ...rest,
    alt: '',
    loading: 'lazy',
    decoding: 'async',
    draggable: false,
    src: source.uri,
    style: [{ objectFit: resizeMode } as ImageStyle, style],
  });
