import { useState, type ComponentProps, type ReactNode } from 'react';
import { Animated, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { mediaQueryValues } from '../../../pieces';
import {
  LessonAccentBanner,
  LessonImage,
  LessonInstructions,
  LessonPlayerFrame,
  StickAudioPlayer,
} from '../../../frame';
import { useActivityContext } from '../../../state';

/** The page layout of template activities that start with instructions, a sound and an image. */
export const TemplatePage = ({
  question,
  imageAlt,
  soundStyle,
  imageStyle,
  children,
  ...frame
}: ComponentProps<typeof LessonPlayerFrame> & {
  /** Shown below the instructions. */
  question?: ReactNode;
  /** The image's label for screen readers, if it is part of a question. Must not give the answer away. */
  imageAlt?: string;
  soundStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ViewStyle>;
}) => {
  const { currentActivity: slide } = useActivityContext();
  const [scrollY] = useState(() => new Animated.Value(0));
  return (
    <LessonPlayerFrame {...frame} scrollY={scrollY}>
      <LessonAccentBanner>
        <LessonInstructions translation={slide.instructionsTranslation}>
          {slide.instructions}
        </LessonInstructions>
        {question}
      </LessonAccentBanner>
      {!!slide.audio && (
        <StickAudioPlayer
          url={slide.audio}
          scrollY={scrollY}
          containerStyle={[styles.sound, soundStyle]}
        />
      )}
      <LessonImage
        imageUrl={slide.image}
        alt={imageAlt}
        style={[{ marginTop: mediaQueryValues().small }, imageStyle]}
      />
      {children}
    </LessonPlayerFrame>
  );
};

const styles = StyleSheet.create({ sound: { paddingBottom: 0 } });
