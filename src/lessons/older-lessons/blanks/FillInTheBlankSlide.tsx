import { useHeaderHeight } from '@react-navigation/elements';
import { HtmlView, type HtmlElement } from '@talkvane/components';
import { textStyles } from '@talkvane/themes';
import { useCallback, useMemo } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { MD2Colors } from 'react-native-paper';
import { BodyText, Colors, useColors } from '../../../ui';
import { LessonSlideType, type SlideProps } from '../lesson';
import { Instructions, SlideMedia, SlidePage, SlideTitle } from '../SlidePage';
import { useAnswerCheck } from '../useAnswerCheck';
import { FillInTheBlankInput } from './FillInTheBlankInput';
import { useActions, useStore } from './store';
import { readUnderlined } from './underlined';

const WordBank = () => (
  <View style={[styles.bank, { backgroundColor: useColors().primary }]}>
    {useStore().possibleAnswers.map((word) => (
      <BodyText key={word} color={Colors.onPrimary}>
        {word}
      </BodyText>
    ))}
  </View>
);

type Props = SlideProps & { inputType?: 'select' | 'text' };

/** Replaces the underlined words of a text with blanks, and checks all of them at once. */
export const FillInTheBlankSlide = ({ slide, completeSlide, inputType = 'text' }: Props) => {
  const { isSolved, check } = useAnswerCheck(completeSlide);
  const { userAnswers, areErrorsVisible, numberOfAnswersRequired } = useStore();
  const { setErrorsVisible } = useActions();
  const blanks = useMemo(() => readUnderlined(slide.text), [slide.text]);

  const renderBlank = useCallback(
    ({ name, startIndex }: HtmlElement) => {
      if (name !== 'u') return undefined;
      const index = blanks.findIndex(({ id }) => id === startIndex);
      if (index < 0) return null;
      return (
        <FillInTheBlankInput
          type={inputType}
          number={index + 1}
          index={blanks[index].id}
          correctAnswer={blanks[index].text}
          disabled={isSolved}
        />
      );
    },
    [blanks, inputType, isSolved],
  );

  const answers = Object.values(userAnswers);
  const checkAnswers = () => {
    setErrorsVisible(true);
    check(answers.every(({ correct }) => correct));
  };

  return (
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={useHeaderHeight() + 15}
      style={styles.page}
    >
      <SlidePage
        isWrong={areErrorsVisible && !isSolved}
        button={{
          title: 'Check Answers',
          disabled: answers.length !== numberOfAnswersRequired || isSolved,
          onPress: checkAnswers,
        }}
      >
        <Instructions>
          {slide.type === LessonSlideType.DragInBlank
            ? 'Tap each blank and choose the correct word.'
            : 'Tap each blank and type the correct word.'}
        </Instructions>
        <SlideMedia slide={slide} />
        <SlideTitle>Words</SlideTitle>
        <WordBank />
        <View style={styles.text}>
          <HtmlView html={slide.text ?? ''} renderElement={renderBlank} style={textStyles.gaps} />
        </View>
      </SlidePage>
    </KeyboardAvoidingView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  bank: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    columnGap: 20,
    rowGap: 5,
    padding: 10,
    borderRadius: 6,
  },
  text: {
    marginTop: 15,
    padding: 15,
    borderWidth: 3,
    borderRadius: 10,
    borderColor: MD2Colors.grey200,
  },
});
