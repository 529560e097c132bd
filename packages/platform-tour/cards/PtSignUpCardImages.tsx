import { Image, StyleSheet } from 'react-native';

type Props = {
  isMediumSize: boolean;
  imageWidth: number;
  imageHeight: number;
  cardWidth: number;
};

export const PtSignUpCardImages = ({
  isMediumSize,
  imageWidth: width,
  imageHeight: height,
  cardWidth,
}: Props) => {
  // Limits the image's size, so that the signs in it don't reach the countdown or the button.
  const sceneWidth = isMediumSize ? Math.min(720, 2 * cardWidth) : 0.8 * cardWidth;
  const logo = isMediumSize
    ? { width: 1.06 * height, height: 0.16 * height }
    : { width: 1.2 * height, height: 0.0745 * height };
  return (
    <>
      <Image
        source={require('../images/pt-scene.png')}
        aria-hidden
        style={[styles.layer, styles.scene, { width: sceneWidth, height: sceneWidth * 0.32 }]}
      />
      <Image
        source={
          isMediumSize
            ? require('../images/pt-logo-rectangle-mobile.png')
            : require('../images/pt-logo-rectangle-web.png')
        }
        resizeMode="contain"
        aria-hidden
        style={[styles.layer, styles.corner, logo]}
      />
      <Image
        source={require('../images/pt-logo-path.png')}
        aria-hidden
        style={[
          styles.layer,
          { width: 1.14 * width, height: 0.82 * height, right: isMediumSize ? 0 : 32 },
        ]}
      />
      <Image
        source={require('../images/pt-persona.png')}
        resizeMode="contain"
        aria-hidden
        style={[styles.layer, { width, height, right: isMediumSize ? 8 : 48 }]}
      />
    </>
  );
};

const styles = StyleSheet.create({
  layer: { position: 'absolute', bottom: 0 },
  scene: { left: 0 },
  corner: { left: -2, bottom: -2 },
});
