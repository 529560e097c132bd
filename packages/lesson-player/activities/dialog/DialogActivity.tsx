import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { maxWidthBox, mediaQueryValues } from '../../atoms';
import {
  LessonAccentBanner,
  LessonImage,
  LessonInstructions,
  LessonPlayerFrame,
  StickAudioPlayer,
} from '../../frame';
import { useColors } from '../../provider';
import { useActivityContext } from '../../state';
import { DialogContainer } from './DialogContainer';

/** A conversation to read and hear. It asks nothing, so it is done as soon as it shows. */
export const DialogActivity = () => {
  const colors = useColors();
  const { currentActivity, isCurrentActivityComplete, completeCurrentActivity } =
    useActivityContext();
  const [scrollY] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isCurrentActivityComplete) completeCurrentActivity();
  }, [isCurrentActivityComplete, completeCurrentActivity]);

  return (
    <LessonPlayerFrame scrollY={scrollY} showContinueButton={isCurrentActivityComplete}>
      <LessonAccentBanner>
        <LessonInstructions translation={currentActivity.instructionsTranslation}>
          {currentActivity.instructions}
        </LessonInstructions>
      </LessonAccentBanner>
      {!!currentActivity.audio && (
        <StickAudioPlayer
          url={currentActivity.audio}
          scrollY={scrollY}
          isSlowButtonVisible
          isTextProgressVisible
          barContainerColor={colors.primaryOpacity}
          activeColor={colors.onPrimary}
          inactiveColor={colors.onPrimary}
          containerStyle={styles.audio}
          onReproduce={completeCurrentActivity}
        />
      )}
      <LessonImage imageUrl={currentActivity.image} style={styles.image} />
      <View style={[maxWidthBox, styles.dialog]}>
        <DialogContainer dialog={currentActivity.steps} />
      </View>
    </LessonPlayerFrame>
  );
};

const styles = StyleSheet.create({
  audio: { paddingBottom: 0 },
  image: { marginTop: mediaQueryValues().small, marginBottom: -16 },
  dialog: { paddingHorizontal: 16 },
});
