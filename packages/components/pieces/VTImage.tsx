import { useCallback, useState } from 'react';
import {
  Image,
  type DimensionValue,
  type ImageProps,
  type ImageStyle,
  type LayoutChangeEvent,
} from 'react-native';

/** Width divided by height, as a number or as "398:326". */
type AspectRatio = number | string;

const toNumber = (ratio: AspectRatio | undefined) => {
  if (typeof ratio !== 'string') return ratio;
  const [width, height] = ratio.split(':').map(Number);
  return width / height;
};

type Shape = { width?: DimensionValue; ratio?: AspectRatio };

/** Calculates an element's height from its measured width. */
export const useAspectRatio = ({ width, ratio }: Shape) => {
  const [firstWidth] = useState(width);
  const [height, setHeight] = useState(0);
  const onAspectRatioLayout = useCallback(
    ({ nativeEvent }: LayoutChangeEvent) => {
      const quotient = toNumber(ratio);
      if (quotient) setHeight(Math.floor(nativeEvent.layout.width / quotient));
    },
    [ratio],
  );
  const sizeStyle: ImageStyle[] = [{ width: firstWidth }, { height }];
  return { sizeStyle, onAspectRatioLayout };
};

type VTImageProps = Omit<ImageProps, 'width'> & Shape;

/** An image whose height follows from its width and aspect ratio. */
export const VTImage = ({ ratio, width = '100%', style, ...image }: VTImageProps) => {
  const { sizeStyle, onAspectRatioLayout } = useAspectRatio({ width, ratio });
  return (
    <Image
      onLayout={onAspectRatioLayout}
      resizeMode="cover"
      style={[style, sizeStyle]}
      {...image}
    />
  );
};
