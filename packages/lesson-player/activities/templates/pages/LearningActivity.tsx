import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { maxWidthBox, mediaQueryValues } from '../../../atoms';
import {
  LessonAccentBanner,
  LessonImage,
  LessonInstructions,
  LessonPlayerFrame,
  StickAudioPlayer,
  TranslatableHTML,
} from '../../../frame';
import { useActivityContext, useCompleteOnShow } from '../../../state';

/** A teaching text to read and to listen to. */
export const LearningActivity = () => {
  const isComplete = useCompleteOnShow();
  const { instructions, instructionsTranslation, audio, image, text, textTranslation } =
    useActivityContext().currentActivity;
  const [scrollY] = useState(() => new Animated.Value(0));
  return (
    <LessonPlayerFrame isButtonStuck={false} scrollY={scrollY} showContinueButton={isComplete}>
      <LessonAccentBanner>
        <LessonInstructions translation={instructionsTranslation}>
          {instructions}
        </LessonInstructions>
      </LessonAccentBanner>
      {!!audio && <StickAudioPlayer url={audio} scrollY={scrollY} containerStyle={styles.sound} />}
      <LessonImage imageUrl={image} style={{ marginTop: mediaQueryValues().small }} />
      <View style={[maxWidthBox, styles.content]}>
        <TranslatableHTML fontSize={18} translation={textTranslation} style={styles.text}>
          {text}
        </TranslatableHTML>
      </View>
    </LessonPlayerFrame>
  );
};

const styles = StyleSheet.create({
  sound: { paddingBottom: 0 },
  content: { paddingHorizontal: 16 },
  text: { marginTop: 16 },
});
