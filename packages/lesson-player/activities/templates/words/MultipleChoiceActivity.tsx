import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { mediaQueryValues, ThemedText2, useScroll } from '../../../atoms';
import { arrayShuffle, numberAsText, OptionChooseContainer } from '../../../choices';
import {
  LessonAccentBanner,
  LessonImage,
  LessonInstructions,
  LessonPlayerFrame,
  StickAudioPlayer,
} from '../../../frame';
import { useActivityContext, useDelayed } from '../../../state';
import { useFade } from '../../steps';
import { TemplateType } from '../../types';
import { KeyboardLegend, KeyboardLegendPadding, useVibration } from '../kit';

const ERROR_MS = 2000;
const FADE_MS = 400;

/** A question with some answers, judged at the first press. */
export const MultipleChoiceActivity = () => {
  const { t } = useTranslation();
  const { currentActivity, completeCurrentActivity, isCurrentActivityComplete } =
    useActivityContext();
  const { instructions, instructionsTranslation, question, audio, image } = currentActivity;
  const { steps = [] } = currentActivity;
  const correctAnswer = numberAsText(currentActivity.correctAnswer);
  const { vibrate } = useVibration();
  const { scrollToEnd } = useScroll();
  const later = useDelayed();
  const [scrollY] = useState(() => new Animated.Value(0));
  const { opacity, fadeOut, fadeIn } = useFade();
  const [options] = useState(() =>
    arrayShuffle(
      [...steps.map((step) => step?.incorrectAnswer), correctAnswer].flatMap(
        (option) => numberAsText(option) || [],
      ),
    ),
  );
  const [isDisabled, setDisabled] = useState(false);
  const [isSolved, setSolved] = useState(false);
  const [attempt, setAttempt] = useState(0);

  const takeAnswer = (isRight: boolean) => {
    setDisabled(true);
    if (isRight) {
      completeCurrentActivity();
      setSolved(true);
      return;
    }
    vibrate();
    later(ERROR_MS, () => fadeOut(FADE_MS));
    later(ERROR_MS + FADE_MS, () => {
      setDisabled(false);
      setAttempt((made) => made + 1);
      fadeIn();
    });
  };

  return (
    <View style={styles.page}>
      <LessonPlayerFrame scrollY={scrollY} showContinueButton={isSolved}>
        <LessonAccentBanner>
          <LessonInstructions translation={instructionsTranslation}>
            {instructions}
          </LessonInstructions>
          <ThemedText2
            type="onPrimary"
            fontSize={24}
            fontWeightStyle="bold"
            style={styles.question}
          >
            {question}
          </ThemedText2>
        </LessonAccentBanner>
        {!!audio && (
          <StickAudioPlayer url={audio} scrollY={scrollY} containerStyle={styles.sound} />
        )}
        <LessonImage
          imageUrl={image}
          style={{ marginTop: mediaQueryValues().small, marginBottom: -16 }}
        />
        <Animated.View style={{ opacity }}>
          <OptionChooseContainer
            index={attempt}
            options={options}
            answer={correctAnswer}
            disabled={isDisabled}
            onAnswer={takeAnswer}
            scrollToEnd={scrollToEnd}
            checkButtonActive={false}
            containerStyle={styles.options}
          />
        </Animated.View>
        {!isSolved && <KeyboardLegendPadding />}
      </LessonPlayerFrame>
      <KeyboardLegend
        templateType={TemplateType.MC}
        text={t('keyboardLegend.answer')}
        indicatorList={options.map((_, index) => `${index + 1}`)}
        forceHide={isDisabled || isCurrentActivityComplete}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  question: { textAlign: 'center', marginTop: 16 },
  sound: { paddingBottom: 0 },
  options: { width: '100%' },
});
