import { memo, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { maxWidthBox, mediaQueryValues } from '../../atoms';
import {
  LessonAccentBanner,
  LessonImage,
  LessonInstructions,
  LessonPlayerFrame,
  StickAudioPlayer,
} from '../../frame';
import type { ActivitySlide } from '../../content/slide';
import { useActivityContext, useCompleteOnShow } from '../../state';
import { DialogContainer } from './DialogContainer';

/** A conversation to read and hear. It asks nothing, so it is done as soon as it shows. */
export const DialogActivity = () => {
  const { currentActivity } = useActivityContext();
  const isComplete = useCompleteOnShow();
  const [scrollY] = useState(() => new Animated.Value(0));

  return (
    <LessonPlayerFrame scrollY={scrollY} showContinueButton={isComplete}>
      <DialogPage slide={currentActivity} scrollY={scrollY} />
    </LessonPlayerFrame>
  );
};

/** Stays as it is while the lesson goes on round it. */
const DialogPage = memo(function DialogPage({
  slide,
  scrollY,
}: {
  slide: ActivitySlide;
  scrollY: Animated.Value;
}) {
  return (
    <>
      <LessonAccentBanner>
        <LessonInstructions translation={slide.instructionsTranslation}>
          {slide.instructions}
        </LessonInstructions>
      </LessonAccentBanner>
      {!!slide.audio && (
        <StickAudioPlayer url={slide.audio} scrollY={scrollY} containerStyle={styles.audio} />
      )}
      <LessonImage imageUrl={slide.image} style={styles.image} />
      <View style={[maxWidthBox, styles.dialog]}>
        <DialogContainer dialog={slide.steps} />
      </View>
    </>
  );
});

const styles = StyleSheet.create({
  audio: { paddingBottom: 0 },
  image: { marginTop: mediaQueryValues().small, marginBottom: -16 },
  dialog: { paddingHorizontal: 16 },
});
