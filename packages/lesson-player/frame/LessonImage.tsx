import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { FailedState, ImageRetry } from '@talkvane/components';
import { breakpoint, imageHeight, isLowWindow, maxWidthBox, SizeBreakpoint } from '../pieces';
import { useImage } from '../content/images';
import { useOnLayout } from '../progress/useOnLayout';
import { useColors } from '../provider';
import { LessonAccentBanner } from './LessonAccentBanner';

/** How far the colored background of the instructions extends behind the image. */
const accentHeight = breakpoint(SizeBreakpoint.SM) ? 80 : 60;

/**
 * The slide's image in its original proportions. Scaled down to the available width, but never enlarged. In low
 * windows, it is also limited in height, because it would push the text and the answers out of view.
 */
export const LessonImage = ({
  imageUrl,
  alt,
  showBanner = true,
  style,
}: {
  imageUrl?: string;
  /** The label for screen readers, if the image is part of a question. */
  alt?: string;
  showBanner?: boolean;
  style?: StyleProp<ViewStyle>;
}) => {
  const colors = useColors();
  const { size: natural, hasFailed, markFailed, tryAgain } = useImage(imageUrl);
  const [box, onLayout] = useOnLayout();
  if (!imageUrl) return null;
  if (hasFailed) return <FailedState onRetry={tryAgain} />;

  const maxHeight = isLowWindow() ? imageHeight('largeImage') : Infinity;
  const maxScale = Math.min(1, maxHeight / (natural.height || 1));
  const scale = Math.min(maxScale, box.width / (natural.width || 1));
  const height = natural.height * scale;
  // Until the available width is measured, `aspectRatio` reserves the image's space, so that no text moves.
  const size = box.width
    ? { width: natural.width * scale, height }
    : { width: natural.width * maxScale, aspectRatio: natural.width / (natural.height || 1) };
  return (
    <LessonAccentBanner
      style={styles.banner}
      accentStyle={{ maxHeight: showBanner ? accentHeight : 0 }}
    >
      <View onLayout={onLayout} style={[maxWidthBox, styles.box, style]}>
        <View
          style={[
            styles.backdrop,
            { backgroundColor: colors.primaryLight, height: Math.min(0.8 * box.height, height) },
          ]}
        />
        <ImageRetry
          key={imageUrl}
          alt={alt}
          source={{ uri: imageUrl }}
          onLoadFailed={markFailed}
          accessibilityIgnoresInvertColors
          style={[styles.image, size]}
        />
      </View>
    </LessonAccentBanner>
  );
};

const styles = StyleSheet.create({
  banner: { marginTop: -16, marginBottom: 12, zIndex: 0 },
  box: { alignItems: 'center', justifyContent: 'center' },
  backdrop: { position: 'absolute', width: '100%', borderRadius: 8 },
  image: { maxWidth: '100%', borderRadius: 8 },
});
