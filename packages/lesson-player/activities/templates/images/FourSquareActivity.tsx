import { useState } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { ImageRetry, RequiredImages } from '@talkvane/components';
import { isWebPlatform } from '@talkvane/themes';
import { breakpoint, isBigScreen, SizeBreakpoint, ThemedText2 } from '../../../pieces';
import { arrayShuffle } from '../../../choices';
import type { ActivitySlide } from '../../../content/slide';
import { LessonAccentBanner, LessonInstructions, LessonPlayerFrame } from '../../../frame';
import { useColors } from '../../../provider';
import { useActivityContext } from '../../../state';
import { TemplateType } from '../../types';
import { KeyboardLegend, KeyboardLegendPadding, useTries } from '../kit';
import { TouchableCard } from './TouchableCard';

const PADDING_AND_BORDER = 20;
const MARGIN = isWebPlatform ? 16 : 10;

type ImageOption = { url: string; isCorrect: boolean };

const imageOptionsOf = ({ correctImage, steps = [] }: ActivitySlide): ImageOption[] => {
  const wrong = steps.flatMap((step) => step?.incorrectImage ?? []);
  const right = correctImage ? [{ url: correctImage, isCorrect: true }] : [];
  return arrayShuffle([...right, ...wrong.map((url) => ({ url, isCorrect: false }))]);
};

const indexFromSet = (pair: number, column: number) => pair * 2 + column;

/** The width of an image. Two fit side by side even on the narrowest phone. */
const imageWidth = () => {
  if (breakpoint(SizeBreakpoint.MD)) return 240;
  const half = Dimensions.get('window').width / 2;
  return Math.min(150, Math.floor(half - PADDING_AND_BORDER - 2 * MARGIN));
};

/** The student finds the image that matches a word. */
export const FourSquareActivity = () => {
  const { t } = useTranslation();
  const colors = useColors();
  const { currentActivity, isCurrentActivityComplete } = useActivityContext();
  const { word = '', instructions, instructionsTranslation } = currentActivity;
  const { isSolved, verdict, accept, reject, clear } = useTries();
  const [images] = useState(() => imageOptionsOf(currentActivity));
  const [chosen, setChosen] = useState<number>();

  const choose = (index: number) => {
    if (index === chosen) return;
    clear();
    setChosen(index);
  };
  const answerActivity = () => {
    if (chosen === undefined) return;
    // If the content has no right image, any choice is accepted, so that the student can continue.
    if (images[chosen].isCorrect || !currentActivity.correctImage) accept();
    else reject(() => setChosen(undefined));
  };

  const verdictColor = isSolved ? colors.success : colors.error;
  const width = imageWidth();
  const pairs = images.flatMap((_, index) => (index % 2 ? [] : [images.slice(index, index + 2)]));
  const isBold = isBigScreen() || `${word}`.split(' ').length < 4;
  return (
    <>
      <LessonPlayerFrame
        showCheckButton={chosen !== undefined && !isSolved}
        onCheckButtonPress={answerActivity}
        showContinueButton={isSolved}
      >
        <LessonAccentBanner style={styles.banner} innerContainerStyle={styles.wide}>
          <LessonInstructions translation={instructionsTranslation}>
            {instructions}
          </LessonInstructions>
          <ThemedText2
            type="onPrimary"
            fontSize={24}
            fontWeightStyle={isBold ? 'bold' : 'regular'}
            style={styles.word}
          >
            {word}
          </ThemedText2>
        </LessonAccentBanner>
        <RequiredImages>
          <View style={styles.square}>
            {pairs.map((pair, row) => (
              <View key={row} style={styles.pair}>
                {pair.map(({ url }, column) => {
                  const number = indexFromSet(row, column);
                  return (
                    <TouchableCard
                      key={number}
                      label={t('lp.picture', { number: number + 1 })}
                      keyCode={`${number + 1}`}
                      onPress={() => choose(number)}
                      selected={number === chosen}
                      selectedColor={verdict === undefined ? colors.primary : verdictColor}
                      isRight={number === chosen ? verdict : undefined}
                      disabled={isSolved}
                      containerStyle={styles.card}
                    >
                      <ImageRetry
                        source={{ uri: url }}
                        accessibilityIgnoresInvertColors
                        style={[styles.image, { width, height: width / 1.5 }]}
                      />
                    </TouchableCard>
                  );
                })}
              </View>
            ))}
          </View>
        </RequiredImages>
        {chosen === undefined && <KeyboardLegendPadding />}
      </LessonPlayerFrame>
      <KeyboardLegend
        templateType={TemplateType.FOURSQ}
        text={t('keyboardLegend.answer')}
        indicatorList={images.map((_, index) => `${index + 1}`)}
        forceHide={chosen !== undefined || isCurrentActivityComplete}
      />
    </>
  );
};

const styles = StyleSheet.create({
  banner: { marginBottom: 32 },
  wide: { maxWidth: '100%' },
  word: { lineHeight: 32, textAlign: 'center', marginVertical: 30 },
  square: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  pair: { flexDirection: 'row' },
  card: { marginHorizontal: MARGIN, marginBottom: isWebPlatform ? 30 : 20 },
  image: { borderRadius: 2 },
});
