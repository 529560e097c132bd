import { useState } from 'react';
import { Animated, StyleSheet, TouchableOpacity, View } from 'react-native';
import { button, ContinueButton, maxWidthBox, ThemedText } from '../../atoms';
import { CheckButton, ChoiceBubble, trueBeginnerStr } from '../../choices';
import { useColors, useFont } from '../../provider';
import { IconAudioPlayerWithContext, SoundProvider, useFeedbackSounds } from '../../sound';
import { useActivityContext, useDelayed } from '../../state';
import { Band, StepPage, useFade, useShake, useShuffled, useStepScroll } from '../steps';
import {
  emptySlots,
  isBuiltRight,
  parseChunks,
  placeFragment,
  remainingFragments,
  setSlot,
} from './fragments';

const VERDICT_MS = 800;
const USUAL_TRIES = 2;

/** What the student builds in one step. It is mounted anew for every step. */
const useBuilding = () => {
  const { currentStep: step, completeCurrentStep } = useActivityContext();
  const { playSuccess, playError } = useFeedbackSounds();
  const later = useDelayed();
  const { opacity, fadeOut, fadeIn } = useFade();
  const { offset, shake } = useShake();
  const [words] = useState(() => parseChunks(step?.chunks));
  const pool = useShuffled(words.flat());
  const [built, setBuilt] = useState(() => emptySlots(words));
  const [wrongTries, setWrongTries] = useState(0);
  const [isJudging, setJudging] = useState(false);

  const verify = () => {
    if (isJudging) return;
    setJudging(true);
    if (isBuiltRight(built, `${step?.answer ?? ''}`)) {
      playSuccess();
      fadeOut(600);
      later(VERDICT_MS, () => {
        fadeIn();
        completeCurrentStep();
      });
    } else {
      setWrongTries(wrongTries + 1);
      playError();
      shake();
      later(VERDICT_MS, () => {
        setBuilt(emptySlots(words));
        setJudging(false);
      });
    }
  };
  return {
    built,
    options: remainingFragments(pool, built),
    wrongTries,
    isJudging,
    opacity,
    offset,
    verify,
    place: (text: string) => setBuilt(placeFragment(built, text)),
    remove: (word: number, slot: number) => setBuilt(setSlot(built, word, slot)),
  };
};

type Building = ReturnType<typeof useBuilding>;

const Slots = ({ built, remove, isJudging }: Building) => {
  const colors = useColors();
  return built.map((slots, word) => (
    <View key={word} style={styles.word}>
      {slots.map((text, slot) => (
        <TouchableOpacity
          key={slot}
          accessibilityRole="button"
          accessibilityLabel={text ?? `${slot + 1}`}
          disabled={text === undefined || isJudging}
          onPress={() => remove(word, slot)}
          style={[
            button,
            styles.slot,
            text === undefined
              ? [styles.gap, { borderColor: colors.onPrimary }]
              : { borderColor: colors.grayLight, backgroundColor: colors.background },
          ]}
        >
          <ThemedText type="onBackground">{text ?? ' '}</ThemedText>
        </TouchableOpacity>
      ))}
    </View>
  ));
};

const Step = () => {
  const { currentActivity: slide, currentStep: step, ...lesson } = useActivityContext();
  const { isCurrentStepComplete, goNext } = lesson;
  const { primary } = useFont();
  const { view } = useStepScroll(isCurrentStepComplete);
  const building = useBuilding();
  const { options, wrongTries, isJudging, opacity, offset, verify, place } = building;
  /** What all pieces took, so that none moves up or down while others leave. */
  const [room, setRoom] = useState(0);
  const hasHint = !!step?.hint && wrongTries >= (Number(step.maxHints) || USUAL_TRIES);

  return (
    <StepPage
      view={view}
      image={step?.image}
      footer={
        isCurrentStepComplete ? (
          <ContinueButton onPress={goNext} />
        ) : (
          <CheckButton isVisible={!options.length} onPress={verify} />
        )
      }
    >
      <Band isWhole>
        <ThemedText type="onPrimary" style={styles.prompt}>
          {trueBeginnerStr(step, 'text', slide.trueBeginner)}
        </ThemedText>
        {/* One view for both: a fade ends with the view that it moves. */}
        <Animated.View style={[styles.words, { opacity, transform: [{ translateX: offset }] }]}>
          {isCurrentStepComplete ? (
            <ThemedText type="onPrimary" fontSize="medium" style={[primary.bold, styles.prompt]}>
              {`${step?.answer ?? ''}`}
            </ThemedText>
          ) : (
            <Slots {...building} />
          )}
        </Animated.View>
        {hasHint && !isCurrentStepComplete && (
          <SoundProvider url={step.hint}>
            <IconAudioPlayerWithContext text="Hint" fontSize="extraSmall" />
          </SoundProvider>
        )}
      </Band>
      <View
        onLayout={({ nativeEvent }) => setRoom(Math.max(room, nativeEvent.layout.height))}
        style={[maxWidthBox, styles.options, { minHeight: room }]}
      >
        {options.map((text, index) => (
          <ChoiceBubble key={index} text={text} disabled={isJudging} onPress={() => place(text)} />
        ))}
      </View>
    </StepPage>
  );
};

/** Build the answer from its pieces. */
export const DefinitionsOrder = () => {
  const { visit, currentStepIndex } = useActivityContext();
  return <Step key={`${visit} ${currentStepIndex}`} />;
};

const styles = StyleSheet.create({
  prompt: { textAlign: 'center' },
  words: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 24,
    rowGap: 8,
    minHeight: 64,
    paddingVertical: 8,
  },
  word: { flexDirection: 'row', gap: 6 },
  slot: { minWidth: 40, minHeight: 44, paddingHorizontal: 10 },
  gap: { borderWidth: 0, borderBottomWidth: 2, borderStyle: 'dashed', borderRadius: 0 },
  options: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: 10,
    padding: 20,
  },
});
