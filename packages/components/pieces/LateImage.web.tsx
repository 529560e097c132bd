import type { ImageProps, ImageStyle } from 'react-native';
import { unstable_createElement } from 'react-native-web';

type Props = Pick<ImageProps, 'resizeMode' | 'style' | 'onError' | 'aria-hidden'> & {
  source: { uri: string };
};

/**
 * The browser asks for it when students come near. The toolkit's own image would ask at once, and be
 * drawn three times.
 */
export const LateImage = ({ source, resizeMode = 'cover', style, ...rest }: Props) =>
  unstable_createElement('img', {
    ...rest,
    alt: '',
    loading: 'lazy',
    decoding: 'async',
    draggable: false,
    src: source.uri,
    style: [{ objectFit: resizeMode } as ImageStyle, style],
  });
