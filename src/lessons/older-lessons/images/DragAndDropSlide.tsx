import { ImageRetry, RequiredImages } from '@talkvane/components';
import { shuffle } from '@talkvane/utils';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { MD2Colors } from 'react-native-paper';
import { useColors } from '../../../ui';
import { Grid } from '../../../ui/Grid';
import type { SlideAnswer, SlideProps } from '../lesson';
import { Instructions, SlidePage } from '../SlidePage';
import { useAnswerCheck } from '../useAnswerCheck';
import { useS3 } from '../useS3';
import { WordMenu } from './WordMenu';

const WIDE_WINDOW = 600;

type InputProps = {
  name: string;
  isCorrect: boolean;
  image?: string;
  value?: string;
  possibleAnswers: string[];
  answerInput: (word: string) => void;
  areErrorsVisible: boolean;
  glowing: boolean;
};

/** An image with a menu, in which the student chooses the word for it. */
const DragAndDropInput = ({
  name,
  isCorrect,
  image,
  value,
  possibleAnswers,
  answerInput,
  areErrorsVisible,
  glowing,
}: InputProps) => {
  const { gray } = useColors();
  const { s3Image } = useS3();
  const isWrong = areErrorsVisible && !isCorrect;
  const height = useWindowDimensions().width < WIDE_WINDOW ? 120 : 220;
  return (
    <View style={styles.card}>
      <ImageRetry
        source={{ uri: s3Image(image) ?? undefined }}
        resizeMode="cover"
        style={[styles.image, { height }]}
      />
      <View style={styles.word}>
        <WordMenu
          name={name}
          value={value}
          words={possibleAnswers}
          onChoose={answerInput}
          color={isWrong ? MD2Colors.red400 : gray}
          isWrong={isWrong}
          glowing={glowing}
        />
      </View>
    </View>
  );
};

const isAnswered = ({ word }: SlideAnswer, answer?: string) => answer === word;

export const DragAndDropSlide = ({ slide, completeSlide }: SlideProps) => {
  const { isSolved, isWrong, check, clearMistake } = useAnswerCheck(completeSlide);
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const cards = slide.answers?.filter(({ word }) => word) ?? [];
  const [words] = useState(() => shuffle(cards.map(({ word }) => word!)));
  const [answers, setAnswers] = useState<(string | undefined)[]>(() => cards.map(() => undefined));
  const firstEmpty = answers.indexOf(undefined);

  const answer = (chosen: number) => (word: string) => {
    clearMistake();
    setAnswers((now) => now.map((old, index) => (index === chosen ? word : old)));
  };
  const checkAnswers = () => check(cards.every((card, index) => isAnswered(card, answers[index])));

  return (
    <SlidePage
      isWrong={isWrong}
      button={{
        title: 'Check Answers',
        disabled: isSolved || firstEmpty >= 0,
        onPress: checkAnswers,
      }}
    >
      <Instructions>{slide.instructions}</Instructions>
      <RequiredImages>
        <View style={styles.cards}>
          <Grid itemWidth={width < WIDE_WINDOW ? 140 : 300}>
            {cards.map((card, index) => (
              <DragAndDropInput
                key={index}
                name={t('lp.picture', { number: index + 1 })}
                isCorrect={isAnswered(card, answers[index])}
                image={card.image}
                value={answers[index]}
                possibleAnswers={words}
                answerInput={answer(index)}
                areErrorsVisible={isWrong}
                glowing={index === firstEmpty}
              />
            ))}
          </Grid>
        </View>
      </RequiredImages>
    </SlidePage>
  );
};

const styles = StyleSheet.create({
  cards: { marginTop: 15 },
  card: {
    borderWidth: 1,
    borderRadius: 10,
    borderColor: MD2Colors.grey200,
    backgroundColor: 'white',
    overflow: 'hidden',
  },
  image: { width: '100%' },
  word: { paddingVertical: 15, paddingHorizontal: 10 },
});
