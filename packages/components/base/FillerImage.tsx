import { animateTo, motion } from '@talkvane/themes';
import { useState } from 'react';
import { Animated, Easing, StyleSheet, View, type ImageSourcePropType } from 'react-native';

/**
 * The image's minimum height. With less space, the image is hidden, because it would be too small to
 * recognize.
 */
const MIN_HEIGHT = 130;

type Props = {
  source: ImageSourcePropType;
  /** The image's width divided by its height. Set it for an image that should span the full width. */
  fullWidthRatio?: number;
};

/** An image that fills the leftover space of a page, unless there is too little. */
export const FillerImage = ({ source, fullWidthRatio }: Props) => {
  const [layout, setLayout] = useState({ width: 0, height: 0 });
  const height = Math.max(MIN_HEIGHT, fullWidthRatio ? layout.width / fullWidthRatio : 0);
  const [progress] = useState(() => new Animated.Value(0));
  const rise = progress.interpolate({ inputRange: [0, 1], outputRange: [24, 0] });
  const show = () =>
    animateTo(progress, 1, { duration: motion.enter, easing: Easing.out(Easing.cubic) }).start();
  return (
    <View
      aria-hidden
      style={styles.container}
      onLayout={({ nativeEvent }) => setLayout(nativeEvent.layout)}
    >
      {layout.height >= height && (
        <Animated.Image
          source={source}
          resizeMode={fullWidthRatio ? 'cover' : 'contain'}
          onLoad={show}
          style={[
            styles.image,
            !!fullWidthRatio && { height },
            { opacity: progress, transform: [{ translateY: rise }] },
          ]}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  container: {
    flexGrow: 1,
    flexBasis: 0,
    alignSelf: 'stretch',
    overflow: 'hidden',
  },
  // Positioned absolutely, because some versions of Safari otherwise ignore the height on a page that only has
  // a minimum height.
  image: { position: 'absolute', bottom: 0, width: '100%', height: '100%' },
});
