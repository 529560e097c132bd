import { useState } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { isWebPlatform } from '@talkvane/themes';
import { shuffle } from '@talkvane/utils';
import {
  LessonAccentBanner,
  LessonInstructions,
  LessonPlayerFrame,
  useDevice,
} from '../../../frame';
import { useFeedbackSounds } from '../../../sound';
import { useActivityContext, useDelayed } from '../../../state';
import { TemplateType } from '../../types';
import {
  digitOf,
  Fragment,
  HintButton,
  KeyboardLegend,
  KeyboardLegendPadding,
  useVibration,
  type HintType,
  type WordOption,
} from '../kit';
import {
  emptyBoard,
  fill,
  firstEmpty,
  isFull,
  place,
  takeBack,
  takeBackWrong,
  toOptions,
  type Board,
} from '../words/board';
import { ImageFragment } from './ImageFragment';

const ERROR_MS = 2000;
const HINTED_WORDS: Record<HintType, number> = { hint: 2, answer: 4 };

/** Words between their bank and the pictures, judged as soon as every picture has one. */
const useWordsOnPictures = (answers: string[]) => {
  const { completeCurrentActivity } = useActivityContext();
  const { playSuccess, playError } = useFeedbackSounds();
  const { vibrate } = useVibration();
  const later = useDelayed();
  const [options] = useState(() => toOptions(shuffle(answers)));
  const [board, setBoard] = useState(() => emptyBoard(options));
  const [chosen, setChosen] = useState(0);
  const [isComplete, setComplete] = useState(false);
  const [isErrorVisible, setErrorVisible] = useState(false);
  const [isHintOffered, setHintOffered] = useState(false);
  const [hintType, setHintType] = useState<HintType>('hint');
  /** A picture that has got its word hands the next one to the first without. */
  const selected = board.placed[chosen] ? firstEmpty(board) : chosen;

  const judge = (next: Board) => {
    setBoard(next);
    if (next === board || !next.placed.length || !isFull(next)) return;
    const checked = takeBackWrong(next, answers);
    if (checked === next) {
      playSuccess();
      completeCurrentActivity();
      setComplete(true);
      return;
    }
    playError();
    vibrate();
    setBoard(checked);
    setChosen(firstEmpty(checked));
    setErrorVisible(true);
    later(ERROR_MS, () => {
      setHintOffered(true);
      setErrorVisible(false);
    });
  };
  return {
    board,
    selected,
    isComplete,
    isErrorVisible,
    isHintOffered,
    hintType,
    select: (picture: number) => {
      if (isComplete) return;
      setBoard(takeBack(board, picture));
      setChosen(picture);
    },
    placeWord: (option: WordOption) => {
      const next = place(board, option, selected);
      if (next !== board) setChosen(firstEmpty(next));
      judge(next);
    },
    giveHint: () => {
      const next = fill(options, answers, HINTED_WORDS[hintType]);
      setHintType('answer');
      setChosen(firstEmpty(next));
      judge(next);
    },
  };
};

/** Pictures, each of which is to get its word. */
export const DNDActivity = () => {
  const { t } = useTranslation();
  const { currentActivity, isCurrentActivityComplete } = useActivityContext();
  const { instructions, instructionsTranslation } = currentActivity;
  const { isDesktop } = useDevice();
  const steps = currentActivity.steps?.filter((step) => !!step) ?? [];
  const {
    board,
    selected,
    isComplete,
    isErrorVisible,
    isHintOffered,
    hintType,
    select,
    placeWord,
    giveHint,
  } = useWordsOnPictures(steps.map(({ word = '' }) => word));
  const width = isDesktop ? 240 : Math.floor(Dimensions.get('window').width / 3);

  return (
    <View style={styles.page}>
      <LessonPlayerFrame showContinueButton={isComplete}>
        <LessonAccentBanner accentStyle={styles.accent} innerContainerStyle={styles.wide}>
          <LessonInstructions translation={instructionsTranslation}>
            {instructions}
          </LessonInstructions>
          <View style={styles.pictures}>
            {steps.map(({ image }, index) => (
              <ImageFragment
                key={index}
                label={t('lp.picture', { number: index + 1 })}
                image={image}
                option={board.placed[index]}
                isSelected={!isComplete && index === selected}
                isComplete={isComplete}
                onPress={() => select(index)}
                imageStyle={{ width, height: width / 1.7 }}
                fragmentStyle={{ width }}
              />
            ))}
          </View>
        </LessonAccentBanner>
        {!isComplete && (
          <>
            <View style={styles.bank}>
              {board.bank.map((option, key) => (
                <Fragment
                  key={key}
                  option={option}
                  onPress={placeWord}
                  isErrorVisible={isErrorVisible}
                  placeholderStyle={[styles.emptySlot, { width }]}
                  fragmentStyle={{ width }}
                />
              ))}
            </View>
            <HintButton
              type={hintType}
              colorType="gray"
              onPress={giveHint}
              isOffered={isHintOffered}
              containerStyle={styles.hint}
            />
            <KeyboardLegendPadding />
          </>
        )}
      </LessonPlayerFrame>
      <KeyboardLegend
        templateType={TemplateType.DND}
        text={t('keyboardLegend.answer')}
        indicatorList={board.bank.map((_, key) => digitOf(key))}
        forceHide={board.placed.some(Boolean) || isCurrentActivityComplete}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  accent: { maxHeight: 160 },
  wide: { maxWidth: '100%', paddingHorizontal: 8 },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', marginBottom: 16 },
  bank: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    marginHorizontal: 16,
    columnGap: 10,
  },
  /** As wide as with its word. */
  emptySlot: { marginHorizontal: isWebPlatform ? 16 : 8 },
  hint: { marginTop: 20 },
});
