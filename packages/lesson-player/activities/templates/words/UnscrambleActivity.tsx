import { useState } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { isWebPlatform } from '@talkvane/themes';
import {
  Flights,
  maxWidthBox,
  StageLight,
  ThemedText2,
  ThemedView,
  useDirection,
} from '../../../atoms';
import {
  fillsRoom,
  LessonImage,
  LessonPlayerFrame,
  TranslatableText2,
  useDevice,
} from '../../../frame';
import { VerdictMark } from '../../../choices';
import { useColors } from '../../../provider';
import { AudioPlayerWithProvider } from '../../../sound';
import { useActivityContext } from '../../../state';
import { TemplateType } from '../../types';
import { digitOf, Fragment, HintButton, KeyboardLegend } from '../kit';
import { AnswerContainer } from './AnswerContainer';
import { isFull } from './board';
import { useSentence } from './useSentence';

const MARGINS = 16;

/** As wide as a word is at least and at most: so many stand beside each other on a phone. */
const wordRoom = (words: number) =>
  Math.floor((Dimensions.get('window').width - MARGINS) / words) - (isWebPlatform ? 32 : MARGINS);
const leastRoom = () => Math.min(110, wordRoom(3));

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
    verdicts,
    isHintOffered,
    hintType,
    pick,
    remove,
    checkAnswer,
    giveHint,
  } = useSentence(text);
  /** All words and places are as wide as the widest word, so that none moves when another does. */
  const [room, setRoom] = useState(leastRoom);
  const [most] = useState(() => wordRoom(2));
  const widen = (width: number) => width <= most && setRoom((now) => Math.max(now, width));
  const { isBack } = useDirection(board.placed);
  /** Keeps the place of the tiles, so that the page stays where it is when the sentence stands. */
  const [answerHeight, setAnswerHeight] = useState(0);

  return (
    <View style={styles.page}>
      <Flights>
        <LessonPlayerFrame
          isTable
          showCheckButton={isFull(board) && !isSolved}
          onCheckButtonPress={checkAnswer}
          isChecked={!!verdicts}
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
          <ThemedView style={[styles.answer, fillsRoom, { zIndex: isBack ? 0 : 1 }]}>
            <StageLight />
            <AnswerContainer
              isSuccess={isSolved}
              isError={!!verdicts}
              style={isSolved && { minHeight: answerHeight }}
              onLayout={({ nativeEvent }) =>
                !isSolved && setAnswerHeight(nativeEvent.layout.height)
              }
            >
              {isSolved ? (
                <View>
                  <VerdictMark isRight style={styles.mark} />
                  <ThemedText2
                    type="onPrimary"
                    fontWeightStyle="bold"
                    fontSize={24}
                    style={styles.sentence}
                  >
                    {sentence}
                  </ThemedText2>
                </View>
              ) : (
                board.placed.map((option, slot) => (
                  <Fragment
                    key={slot}
                    type="answer-primary"
                    option={option}
                    isRight={verdicts?.[slot]}
                    onPress={remove}
                    placeholderStyle={{ width: room }}
                    fragmentStyle={{ minWidth: room }}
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
          {/* The empty places have done their work; their room is kept. */}
          <View style={[styles.pool, fillsRoom, isSolved && styles.done]}>
            <View style={styles.tiles}>
              {board.bank.map((option, key) => (
                <Fragment
                  key={key}
                  option={option}
                  onPress={pick}
                  onWidth={widen}
                  placeholderStyle={{ width: room }}
                  fragmentStyle={{ minWidth: room }}
                />
              ))}
            </View>
          </View>
        </LessonPlayerFrame>
      </Flights>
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
  mark: { top: 0, alignSelf: 'center' },
  done: { opacity: 0 },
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
