import { KeepSpace } from '@talkvane/components';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { BodyText, Colors, useColors } from '../../../ui';
import type { SlideProps } from '../lesson';
import { Instructions, SlideMedia, SlidePage } from '../SlidePage';
import { useAnswerCheck } from '../useAnswerCheck';
import { Fragment, FragmentContainer, PlaceholderFragment } from './fragments';
import {
  clearSentence,
  createSentence,
  isRight,
  chooseOptionWithIndex,
  removeAnswerWithIndex,
} from './sentence';

const RESULT_MS = 1000;

/** The student puts the shuffled words of a sentence in order. */
export const SentenceUnscrambleSlide = ({ slide, completeSlide }: SlideProps) => {
  const { primary } = useColors();
  const { isSolved, isWrong, check, clearMistake } = useAnswerCheck(completeSlide);
  const [sentence, setSentence] = useState(() => createSentence(slide.text));
  const { words, slots } = sentence;
  const [bankHeight, setBankHeight] = useState(0);

  useEffect(() => {
    if (!isWrong) return;
    const timer = setTimeout(() => {
      clearMistake();
      setSentence(clearSentence);
    }, RESULT_MS);
    return () => clearTimeout(timer);
  }, [isWrong, clearMistake]);

  const checkAnswer = () => {
    if (!isWrong) check(isRight(sentence));
  };

  return (
    <SlidePage
      isWrong={isWrong}
      button={{ title: 'Check Answer', visible: !slots.includes(null), onPress: checkAnswer }}
    >
      <Instructions>{slide.instructions}</Instructions>
      {!!(slide.audio || slide.image) && <SlideMedia slide={slide} />}
      <FragmentContainer
        isCorrect={isSolved}
        isResultVisible={isSolved || isWrong}
        minHeight={bankHeight}
        style={[styles.wide, styles.sentence, { backgroundColor: primary }]}
      >
        {isSolved ? (
          <BodyText size="section" color={Colors.onPrimary} centered>
            {sentence.right}
          </BodyText>
        ) : (
          slots.map((word, slot) =>
            word === null ? (
              <PlaceholderFragment key={slot} />
            ) : (
              <Fragment
                key={slot}
                isSelected
                text={words[word]}
                onPress={() => setSentence((now) => removeAnswerWithIndex(now, slot))}
              />
            ),
          )
        )}
      </FragmentContainer>
      <FragmentContainer
        onLayout={({ nativeEvent }) => setBankHeight(nativeEvent.layout.height)}
        style={styles.wide}
      >
        {words.map((text, word) => (
          <KeepSpace key={word} isEmpty={slots.includes(word)}>
            {!slots.includes(word) && (
              <Fragment
                text={text}
                onPress={() => setSentence((now) => chooseOptionWithIndex(now, word))}
              />
            )}
          </KeepSpace>
        ))}
      </FragmentContainer>
    </SlidePage>
  );
};

const styles = StyleSheet.create({
  /** Cancels the page's padding, because the rows of words have their own. */
  wide: { marginHorizontal: -15 },
  sentence: { marginVertical: 15, paddingVertical: 25 },
});
