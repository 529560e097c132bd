import { HtmlView, TapGuard, useLanguageProps } from '@talkvane/components';
import { radii, space, useAnimatedTo } from '@talkvane/themes';
import { shuffle } from '@talkvane/utils';
import { useState, type ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { MD2Colors } from 'react-native-paper';
import { Heading } from '../../../ui';
import { ActivityQuestionAnswer, useErrorEffect } from '../../../ui/activity';
import type { ArticleQuestion } from '../content';

type Props = { question: ArticleQuestion; markQuestionAsDone: () => void };

/**
 * A question that stays open until the student answers it correctly. Give each question its own `key`,
 * because the card stores the selected answer.
 */
const QuestionCard = ({
  question,
  markQuestionAsDone,
  children,
}: Props & { /** Rendered above the answers. */ children: ReactNode }) => {
  const { playError } = useErrorEffect();
  const [answers] = useState(() => shuffle(question.answers));
  const [selected, setSelected] = useState(-1);
  const languageProps = useLanguageProps(question.questionText);
  const entry = useAnimatedTo(1, { from: 0, duration: 250 });

  const answer = (index: number) => {
    if (answers[selected]?.isCorrect) return;
    setSelected(index);
    if (answers[index].isCorrect) markQuestionAsDone();
    else playError();
  };

  const opacity = entry.interpolate({ inputRange: [0, 1], outputRange: [0.5, 1] });
  const translateX = entry.interpolate({ inputRange: [0, 1], outputRange: [10, 0] });
  return (
    <Animated.View
      {...languageProps}
      role="radiogroup"
      aria-label={question.questionText}
      style={[styles.card, { opacity, transform: [{ translateX }] }]}
    >
      <TapGuard>
        {children}
        {answers.map((item, index) => (
          <ActivityQuestionAnswer
            key={index}
            index={index}
            text={item.answer}
            isCorrect={item.isCorrect}
            selected={index === selected}
            setSelected={answer}
            showResult
          />
        ))}
      </TapGuard>
    </Animated.View>
  );
};

export const DailyNewsQuestion = (props: Props) => (
  <QuestionCard {...props}>
    <Heading level="section" style={styles.question}>
      {props.question.questionText}
    </Heading>
  </QuestionCard>
);

export const IdiomsQuestion = (props: Props) => (
  <QuestionCard {...props}>
    <HtmlView html={props.question.additionalArticleText ?? ''} />
    <Heading level="row" style={styles.question}>
      {props.question.questionText}
    </Heading>
  </QuestionCard>
);

const styles = StyleSheet.create({
  card: {
    padding: space.m,
    paddingBottom: 0,
    borderRadius: radii.card,
    borderWidth: 3,
    borderColor: MD2Colors.grey100,
    backgroundColor: 'white',
  },
  question: { marginTop: space.s, marginBottom: space.m },
});
