import {
  Pressable,
  StyleSheet,
  View,
  type ImageStyle,
  type StyleProp,
  type ViewStyle,
  useWindowDimensions,
} from 'react-native';
import { ImageRetry } from '@talkvane/components';
import { isWebPlatform } from '@talkvane/themes';
import { ThemedText2 } from '../../../pieces';
import { AnswerWithVerdict } from '../../../choices';
import { useColors } from '../../../provider';
import { Fragment, type WordOption } from '../kit';

/** An image with a box below it, in which the student places the matching word. */
export const ImageFragment = ({
  option,
  image,
  isSelected = false,
  onPress,
  imageStyle,
  fragmentStyle,
  isComplete,
  label,
}: {
  option?: WordOption;
  image?: string;
  isSelected?: boolean;
  onPress: () => void;
  imageStyle?: StyleProp<ImageStyle>;
  fragmentStyle?: StyleProp<ViewStyle>;
  isComplete: boolean;
  /** The image's name for screen readers. Must not be the word itself, which would give the answer away. */
  label: string;
}) => {
  const colors = useColors();
  const { fontScale } = useWindowDimensions();
  const isEmpty = !option;
  return (
    <AnswerWithVerdict
      isRight={isComplete || undefined}
      style={[
        styles.card,
        {
          backgroundColor: colors.background,
          borderColor: isSelected ? colors.primary : colors.borderColor,
        },
      ]}
    >
      <ImageRetry
        source={{ uri: image }}
        accessibilityIgnoresInvertColors
        style={[styles.image, imageStyle]}
      />
      {/* The button covers the image. An image inside it would reload whenever the button's role changes. */}
      <Pressable
        onPress={onPress}
        disabled={isComplete}
        // Hidden from screen readers and the Tab key once the image has a word, because the word is a button
        // that does the same.
        accessible={isEmpty}
        tabIndex={isEmpty ? 0 : -1}
        accessibilityRole={isEmpty ? 'button' : undefined}
        accessibilityLabel={isEmpty ? label : undefined}
        accessibilityState={{ selected: isSelected }}
        aria-pressed={isEmpty ? isSelected : undefined}
        style={styles.cover}
      />
      <View
        style={[
          styles.slot,
          // Reserves the height of a word, so that nothing moves when the student places one.
          { minHeight: 24 + 20 * fontScale },
          fragmentStyle,
          isEmpty && styles.letThrough,
        ]}
      >
        {isComplete ? (
          <ThemedText2 fontWeightStyle="bold" style={styles.word}>
            {option?.text}
          </ThemedText2>
        ) : (
          <Fragment
            type="answer-light"
            option={option}
            isSelected={isSelected}
            onPress={onPress}
            containerStyle={styles.noMargin}
            placeholderStyle={styles.noMargin}
          />
        )}
      </View>
    </AnswerWithVerdict>
  );
};

const styles = StyleSheet.create({
  card: {
    padding: 8,
    marginTop: 16,
    marginHorizontal: isWebPlatform ? 12 : 6,
    borderWidth: 1,
    borderRadius: 8,
  },
  cover: { ...StyleSheet.absoluteFill, borderRadius: 7 },
  letThrough: { pointerEvents: 'none' },
  image: { aspectRatio: 1.7, borderRadius: 2, marginBottom: 8 },
  slot: { justifyContent: 'center' },
  word: { textAlign: 'center' },
  noMargin: { marginHorizontal: 0, marginVertical: 0 },
});
