import { ImageRetry, RequiredImages, useLanguageProps } from '@talkvane/components';
import { VerdictMark } from '@talkvane/lesson-player';
import { shuffle } from '@talkvane/utils';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { MD2Colors } from 'react-native-paper';
import type { SlideImage, SlideProps } from '../lesson';
import { Instructions, SlidePage, SlideTitle } from '../SlidePage';
import { useAnswerCheck } from '../useAnswerCheck';
import { useS3 } from '../useS3';

/** A question with four images, one of which shows the given word. */
export const FourSquareSlide = ({ slide, completeSlide }: SlideProps) => {
  const { t } = useTranslation();
  const languageProps = useLanguageProps(slide.word);
  const labelLanguageProps = useLanguageProps(t('lp.picture', { number: 1 }));
  const { s3Image } = useS3();
  const { isSolved, isWrong, check, clearMistake } = useAnswerCheck(completeSlide);
  const [choices] = useState(() => shuffle(slide.images ?? []));
  const [selected, setSelected] = useState<SlideImage>();

  const answerInput = (choice: SlideImage) => {
    if (isSolved) return;
    clearMistake();
    setSelected(choice);
  };

  return (
    <SlidePage
      isWrong={isWrong}
      button={{
        title: 'Check Answer',
        disabled: !selected || isSolved,
        onPress: () => check(selected?.correct === 'yes'),
      }}
    >
      <Instructions>{slide.instructions}</Instructions>
      <SlideTitle>{slide.word}</SlideTitle>
      <RequiredImages>
        <View {...languageProps} role="radiogroup" aria-label={slide.word} style={styles.grid}>
          {choices.map((choice, index) => {
            const isSelected = choice.image === selected?.image;
            return (
              <View key={index} style={styles.cell}>
                <Pressable
                  {...labelLanguageProps}
                  role="radio"
                  aria-checked={isSelected}
                  aria-label={t('lp.picture', { number: index + 1 })}
                  onPress={() => answerInput(choice)}
                  style={({ pressed }) => [
                    styles.tile,
                    isSelected && (isWrong ? styles.wrong : styles.selected),
                    pressed && styles.pressed,
                  ]}
                >
                  <ImageRetry
                    source={{ uri: s3Image(choice.image) ?? undefined }}
                    resizeMode="cover"
                    style={styles.image}
                  />
                </Pressable>
                {isSelected && isWrong && <VerdictMark isRight={false} style={styles.mark} />}
              </View>
            );
          })}
        </View>
      </RequiredImages>
    </SlidePage>
  );
};

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '50%', padding: 8 },
  tile: { borderWidth: 4, borderRadius: 10, borderColor: MD2Colors.grey200, overflow: 'hidden' },
  selected: { borderColor: MD2Colors.blue600 },
  wrong: { borderColor: MD2Colors.red400 },
  pressed: { backgroundColor: MD2Colors.blueGrey300, opacity: 0.8 },
  mark: { top: 0, right: 0 },
  image: { width: '100%', aspectRatio: 1.5 },
});
