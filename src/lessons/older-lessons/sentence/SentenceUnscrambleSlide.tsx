import { Room } from '@talkvane/components';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { BodyText, Colors, useColors } from '../../../ui';
import type { SlideProps } from '../lesson';
import { Instructions, SlideMedia, SlidePage } from '../SlidePage';
import { useCheck } from '../useCheck';
import { Fragment, FragmentContainer, PlaceholderFragment } from './fragments';
import {
  clearSentence,
  createSentence,
  isRight,
  chooseOptionWithIndex,
  removeAnswerWithIndex,
} from './sentence';

const RESULT_MS = 1000;

/** Asks for a sentence whose words are mixed. */
export const SentenceUnscrambleSlide = ({ slide, completeSlide }: SlideProps) => {
  const { primary } = useColors();
  const { isSolved, isWrong, check, clearMistake } = useCheck(completeSlide);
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
        least={bankHeight}
        style={[styles.wide, styles.sentence, { backgroundColor: primary }]}
      >
        {isSolved ? (
          <BodyText size="section" color={Colors.onPrimary} centred>
            {sentence.right}
          </BodyText>
        ) : (
          slots.map((word, slot) =>
            word === null ? (
              <PlaceholderFragment key={slot} />
            ) : (
              <Fragment
                key={slot}
                isPlaced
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
          <Room key={word} isEmpty={slots.includes(word)}>
            {!slots.includes(word) && (
              <Fragment
                text={text}
                onPress={() => setSentence((now) => chooseOptionWithIndex(now, word))}
              />
            )}
          </Room>
        ))}
      </FragmentContainer>
    </SlidePage>
  );
};

const styles = StyleSheet.create({
  /** The words' rows have a margin of their own. */
  wide: { marginHorizontal: -15 },
  sentence: { marginVertical: 15, paddingVertical: 25 },
});
