import { centeredText } from '@talkvane/themes';
import { useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useTranslation } from 'react-i18next';
import { ThemedText2, useScroll } from '../../../pieces';
import { arrayShuffle, numberAsText, OptionChooseContainer } from '../../../choices';
import { useActivityContext, useStepTimeout } from '../../../state';
import { useFade } from '../../steps';
import { TemplateType } from '../../types';
import { KeyboardLegend, KeyboardLegendPadding, TemplatePage, useVibration } from '../kit';

const ERROR_MS = 2000;
const FADE_MS = 400;

/** A question with several answers. A press on an answer checks it at once, without a Check button. */
export const MultipleChoiceActivity = () => {
  const { t } = useTranslation();
  const { currentActivity, completeCurrentActivity, isCurrentActivityComplete } =
    useActivityContext();
  const { question, steps = [] } = currentActivity;
  const correctAnswer = numberAsText(currentActivity.correctAnswer);
  const { vibrate } = useVibration();
  const { scrollToEnd } = useScroll();
  const setStepTimeout = useStepTimeout();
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
    setStepTimeout(ERROR_MS, () => fadeOut(FADE_MS));
    setStepTimeout(ERROR_MS + FADE_MS, () => {
      setDisabled(false);
      setAttempt((made) => made + 1);
      fadeIn();
    });
  };

  return (
    <>
      <TemplatePage
        showContinueButton={isSolved}
        imageAlt={t('lp.picture', { number: 1 })}
        imageStyle={styles.image}
        question={
          <ThemedText2
            type="onPrimary"
            fontSize={24}
            fontWeightStyle="bold"
            style={styles.question}
          >
            {question}
          </ThemedText2>
        }
      >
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
      </TemplatePage>
      <KeyboardLegend
        templateType={TemplateType.MC}
        text={t('keyboardLegend.answer')}
        indicatorList={options.map((_, index) => `${index + 1}`)}
        forceHide={isDisabled || isCurrentActivityComplete}
      />
    </>
  );
};

const styles = StyleSheet.create({
  question: { ...centeredText, marginTop: 16 },
  image: { marginBottom: -16 },
  options: { width: '100%' },
});
