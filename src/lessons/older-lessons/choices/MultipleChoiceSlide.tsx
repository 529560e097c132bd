import { useLanguageProps } from '@talkvane/components';
import { useDimension } from '@talkvane/themes';
import { shuffle } from '@talkvane/utils';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MD2Colors } from 'react-native-paper';
import { ActivityQuestionAnswer } from '../../../ui/activity';
import type { SlideAnswer, SlideProps } from '../lesson';
import { Instructions, SlideMedia, SlidePage, SlideTitle } from '../SlidePage';
import { useAnswerCheck } from '../useAnswerCheck';

const isRight = (answer?: SlideAnswer) => answer?.correct === 'yes';

type QuestionProps = {
  question?: string;
  possibleAnswers: SlideAnswer[];
  userAnswerIndex?: number;
  showResult: boolean;
  answerQuestion: (index: number) => void;
};

const MultipleChoiceQuestion = ({
  question,
  possibleAnswers,
  userAnswerIndex,
  showResult,
  answerQuestion,
}: QuestionProps) => {
  const { isLargeScreen } = useDimension();
  const languageProps = useLanguageProps(question);
  return (
    <View {...languageProps} role="radiogroup" aria-label={question} style={styles.box}>
      <SlideTitle>{question}</SlideTitle>
      <View style={isLargeScreen && styles.pairs}>
        {possibleAnswers.map((answer, index) => (
          <View key={index} style={isLargeScreen && styles.half}>
            <ActivityQuestionAnswer
              isCorrect={isRight(answer)}
              text={answer.answer ?? ''}
              index={index}
              selected={userAnswerIndex === index}
              setSelected={answerQuestion}
              showResult={showResult}
            />
          </View>
        ))}
      </View>
    </View>
  );
};

export const MultipleChoiceSlide = ({ slide, completeSlide }: SlideProps) => {
  const { isSolved, isWrong, check, clearMistake } = useAnswerCheck(completeSlide);
  const [possibleAnswers] = useState(() => shuffle(slide.answers ?? []));
  const [userAnswerIndex, setUserAnswerIndex] = useState<number>();
  const chosen = userAnswerIndex === undefined ? undefined : possibleAnswers[userAnswerIndex];

  const answerQuestion = (index: number) => {
    if (isSolved) return;
    clearMistake();
    setUserAnswerIndex(index);
  };

  return (
    <SlidePage
      isWrong={isWrong}
      button={{
        title: 'Check Answer',
        disabled: !chosen || isSolved,
        onPress: () => check(isRight(chosen)),
      }}
    >
      <Instructions>{slide.instructions}</Instructions>
      {!!(slide.audio || slide.image) && <SlideMedia slide={slide} />}
      <SlideTitle>Question</SlideTitle>
      <MultipleChoiceQuestion
        question={slide.question}
        possibleAnswers={possibleAnswers}
        userAnswerIndex={userAnswerIndex}
        showResult={isSolved || isWrong}
        answerQuestion={answerQuestion}
      />
    </SlidePage>
  );
};

const styles = StyleSheet.create({
  box: {
    paddingHorizontal: 15,
    borderWidth: 3,
    borderRadius: 20,
    borderColor: MD2Colors.grey100,
  },
  /** In wide windows, which are often low, answers are side by side, so that all fit without scrolling. */
  pairs: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 15 },
  half: { flexBasis: '40%', flexGrow: 1 },
});
