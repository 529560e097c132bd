import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { BodyText, Colors, useColors } from '../../../ui';
import { ActivityActionButton, useErrorEffect } from '../../../ui/activity';
import type { SlideProps } from '../lesson';
import { Instructions, SlideMedia, SlidePage } from '../SlidePage';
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
  const { playError } = useErrorEffect();
  const [sentence, setSentence] = useState(() => createSentence(slide.text));
  const [result, setResult] = useState<'right' | 'wrong'>();
  const { words, slots } = sentence;

  useEffect(() => {
    if (result !== 'wrong') return;
    const timer = setTimeout(() => {
      setResult(undefined);
      setSentence(clearSentence);
    }, RESULT_MS);
    return () => clearTimeout(timer);
  }, [result]);

  const checkAnswer = () => {
    if (result) return;
    if (isRight(sentence)) {
      setResult('right');
      completeSlide();
    } else {
      setResult('wrong');
      playError();
    }
  };

  return (
    <SlidePage
      isWrong={result === 'wrong'}
      button={
        <ActivityActionButton
          title="Check Answer"
          visible={!slots.includes(null)}
          onPress={checkAnswer}
        />
      }
    >
      <Instructions>{slide.instructions}</Instructions>
      {!!(slide.audio || slide.image) && <SlideMedia slide={slide} />}
      <FragmentContainer
        isCorrect={result === 'right'}
        isResultVisible={!!result}
        style={[styles.wide, styles.sentence, { backgroundColor: primary }]}
      >
        {result === 'right' ? (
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
                text={words[word]}
                onPress={() => setSentence((now) => removeAnswerWithIndex(now, slot))}
              />
            ),
          )
        )}
      </FragmentContainer>
      <FragmentContainer style={styles.wide}>
        {words.map(
          (text, word) =>
            !slots.includes(word) && (
              <Fragment
                key={word}
                text={text}
                onPress={() => setSentence((now) => chooseOptionWithIndex(now, word))}
              />
            ),
        )}
      </FragmentContainer>
    </SlidePage>
  );
};

const styles = StyleSheet.create({
  /** The words' rows have a margin of their own. */
  wide: { marginHorizontal: -15 },
  sentence: { marginVertical: 15, paddingVertical: 25 },
});
