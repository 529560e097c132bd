import { useEffect } from 'react';
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { ImageRetry, useSafeState } from '@talkvane/components';
import { breakpoint, maxWidthBox, SizeBreakpoint } from '../atoms';
import { useOnLayout } from '../progress/useOnLayout';
import { useColors } from '../provider';
import { LessonAccentBanner } from './LessonAccentBanner';

/** As long as the picture is, the accent of the instructions above goes on behind its top only. */
const accentHeight = breakpoint(SizeBreakpoint.SM) ? 80 : 60;

const MEASURE_AGAIN_MS = [1000, 4000];

/** A picture's own size, nothing until it is known. */
export const useNaturalSize = (imageUrl?: string) => {
  const [size, setSize] = useSafeState({ width: 0, height: 0 });
  useEffect(() => {
    if (!imageUrl) return;
    let isCurrent = true;
    let timer: ReturnType<typeof setTimeout>;
    const measure = ([wait, ...later]: number[]) =>
      Image.getSize(
        imageUrl,
        (width, height) => isCurrent && setSize({ width, height }),
        // A picture that nobody can measure is not drawn either.
        () => {
          if (isCurrent && wait) timer = setTimeout(() => measure(later), wait);
        },
      );
    measure(MEASURE_AGAIN_MS);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [imageUrl, setSize]);
  return size;
};

/** The lesson's picture in its own proportions: as wide as there is room for, and never enlarged. */
export const LessonImage = ({
  imageUrl,
  showBanner = true,
  style,
}: {
  imageUrl?: string;
  showBanner?: boolean;
  style?: StyleProp<ViewStyle>;
}) => {
  const colors = useColors();
  const natural = useNaturalSize(imageUrl);
  const [box, onLayout] = useOnLayout();
  if (!imageUrl) return null;

  const scale = Math.min(1, box.width / (natural.width || 1));
  const height = natural.height * scale;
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
          source={{ uri: imageUrl }}
          accessibilityIgnoresInvertColors
          style={[styles.image, { width: natural.width * scale, height }]}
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
