import { useState } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { isWebPlatform } from '@talkvane/themes';
import { maxWidthBox, StageLight, ThemedText2, ThemedView } from '../../../atoms';
import {
  fillsRoom,
  LessonImage,
  LessonPlayerFrame,
  TranslatableText2,
  useDevice,
} from '../../../frame';
import { useColors } from '../../../provider';
import { AudioPlayerWithProvider } from '../../../sound';
import { useActivityContext } from '../../../state';
import { TemplateType } from '../../types';
import { digitOf, Fragment, HintButton, KeyboardLegend } from '../kit';
import { AnswerContainer } from './AnswerContainer';
import { isFull } from './board';
import { useSentence } from './useSentence';

const MARGINS = 16;

/** Three words stand beside each other on the narrowest phone. */
const wordRoom = () =>
  Math.min(110, Math.floor((Dimensions.get('window').width - MARGINS) / 3) - MARGINS);

/** A sentence whose words are to be put in order. */
export const UnscrambleActivity = () => {
  const { t } = useTranslation();
  const colors = useColors();
  const { isDesktop } = useDevice();
  const { currentActivity, isCurrentActivityComplete } = useActivityContext();
  const { instructions, instructionsTranslation, audio, image, text } = currentActivity;
  const {
    board,
    sentence,
    isSolved,
    isError,
    isHintOffered,
    hintType,
    pick,
    remove,
    checkAnswer,
    giveHint,
  } = useSentence(text);
  const room = wordRoom();
  /** With its margins a word is as wide as an empty place, so that the others stay in place. */
  const wordStyle = { minWidth: isWebPlatform ? room - MARGINS : room };
  /** Keeps the place of the tiles, so that the page stays where it is when the sentence stands. */
  const [answerHeight, setAnswerHeight] = useState(0);

  return (
    <View style={styles.page}>
      <LessonPlayerFrame
        isTable
        showCheckButton={isFull(board) && !isSolved}
        onCheckButtonPress={checkAnswer}
        showContinueButton={isSolved}
      >
        <View style={[maxWidthBox, styles.content]}>
          <TranslatableText2
            translation={instructionsTranslation}
            fontWeightStyle="bold"
            fontSize={18}
            skeletonStyle={{ width: isDesktop ? '60%' : '80%' }}
            style={styles.instructions}
          >
            {instructions}
          </TranslatableText2>
          {!!audio && (
            <AudioPlayerWithProvider
              url={audio}
              barActiveColor={colors.primary}
              barContainerColor={colors.offWhite}
              activeColor={colors.gray}
              inactiveColor={colors.gray}
              isTextProgressVisible
              isSlowButtonVisible
              containerStyle={styles.sound}
            />
          )}
          <LessonImage imageUrl={image} showBanner={false} style={styles.image} />
        </View>
        <ThemedView style={[styles.answer, fillsRoom]}>
          <StageLight />
          <AnswerContainer
            isSuccess={isSolved}
            isError={isError}
            style={isSolved && { minHeight: answerHeight }}
            onLayout={({ nativeEvent }) => !isSolved && setAnswerHeight(nativeEvent.layout.height)}
          >
            {isSolved ? (
              <ThemedText2
                type="onPrimary"
                fontWeightStyle="bold"
                fontSize={24}
                style={styles.sentence}
              >
                {sentence}
              </ThemedText2>
            ) : (
              board.placed.map((option, slot) => (
                <Fragment
                  key={slot}
                  type="answer-primary"
                  option={option}
                  onPress={remove}
                  placeholderStyle={{ width: room }}
                  fragmentStyle={wordStyle}
                />
              ))
            )}
          </AnswerContainer>
          <HintButton
            type={hintType}
            onPress={giveHint}
            isOffered={isHintOffered && !isSolved}
            containerStyle={styles.hint}
          />
        </ThemedView>
        <View style={[styles.pool, fillsRoom]}>
          <View style={styles.tiles}>
            {board.bank.map((option, key) => (
              <Fragment
                key={key}
                option={option}
                onPress={pick}
                placeholderStyle={{ width: room }}
                fragmentStyle={wordStyle}
              />
            ))}
          </View>
        </View>
      </LessonPlayerFrame>
      <KeyboardLegend
        templateType={TemplateType.UNSCRAMBLE}
        text={t('keyboardLegend.answer')}
        indicatorList={board.bank.map((_, key) => digitOf(key))}
        forceHide={!!board.placed[0] || isCurrentActivityComplete}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingHorizontal: 16 },
  instructions: { textAlign: 'center', marginVertical: 16 },
  sound: { marginBottom: 20 },
  image: { marginTop: 16 },
  answer: { alignItems: 'center', paddingVertical: 40, marginTop: 22 },
  sentence: { textAlign: 'center' },
  /** The hint has room below the words, so that none of them moves when it comes. */
  hint: { position: 'absolute', bottom: 0 },
  pool: { alignItems: 'center', marginTop: 40, marginBottom: 20 },
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    width: '100%',
    maxWidth: 1400,
    paddingHorizontal: 8,
  },
});
