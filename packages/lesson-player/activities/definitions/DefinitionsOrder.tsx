import { useState } from 'react';
import { Animated, StyleSheet, TouchableOpacity, View } from 'react-native';
import { KeepSpace, useLanguageProps } from '@talkvane/components';
import { isWebPlatform } from '@talkvane/themes';
import {
  MovingElement,
  MoveAnimations,
  useDirection,
  button,
  ContinueButton,
  maxWidthBox,
  mediaQueryValues,
  ThemedText,
} from '../../pieces';
import { CheckButton, ChoiceBubble, trueBeginnerStr } from '../../choices';
import { useColors, useFont } from '../../provider';
import { IconAudioPlayerWithContext, SoundProvider } from '../../sound';
import { useActivityContext } from '../../state';
import { Band, StepPage, useShuffled, useStepScroll, useStepTries } from '../steps';
import {
  emptySlots,
  isBuiltRight,
  parseChunks,
  piecesIn,
  placeFragment,
  setCharInUserAnswer,
} from './fragments';

const USUAL_TRIES = 2;

const MIN_SLOT_WIDTH = 40;
const MAX_SLOT_WIDTH = 120;
const SLOT_PADDING = 10;
/** The extra width of an answer's piece outside its slot. In browsers, it includes room for a key hint. */
const PIECE_EXTRA_WIDTH = 2 * (mediaQueryValues().small - SLOT_PADDING + (isWebPlatform ? 20 : 0));

/** The answer that the student puts together in one step. Every step remounts it and so resets it. */
const useBuilding = () => {
  const { currentStep: step } = useActivityContext();
  const { look, accept, refuse } = useStepTries();
  const [words] = useState(() => parseChunks(step?.chunks));
  const pool = useShuffled(words.flat());
  const [built, setBuilt] = useState(() => emptySlots(words));
  const [wrongTries, setWrongTries] = useState(0);
  const [isJudging, setJudging] = useState(false);

  const verify = () => {
    if (isJudging) return;
    setJudging(true);
    if (isBuiltRight(built, `${step?.answer ?? ''}`)) return accept();
    setWrongTries(wrongTries + 1);
    refuse(() => {
      setBuilt(emptySlots(words));
      setJudging(false);
    });
  };
  return {
    built,
    pool,
    pieces: piecesIn(pool, built),
    wrongTries,
    isJudging,
    look,
    verify,
    chooseOptionWithIndex: (piece: number) => setBuilt(placeFragment(built, pool[piece])),
    removeAnswerWithIndexes: (word: number, slot: number) =>
      setBuilt(setCharInUserAnswer(built, word, slot)),
  };
};

type Building = ReturnType<typeof useBuilding>;

const Slots = ({ width, ...building }: Building & { width: number }) => {
  const { built, pieces, removeAnswerWithIndexes, isJudging } = building;
  const colors = useColors();
  const languageProps = useLanguageProps();
  const minWidth = Math.max(MIN_SLOT_WIDTH, width);
  return built.map((slots, word) => (
    <View key={word} style={styles.word}>
      {slots.map((text, slot) =>
        text === undefined ? (
          <View
            key={slot}
            accessible
            accessibilityRole="button"
            accessibilityLabel={`${slot + 1}`}
            accessibilityState={{ disabled: true }}
            style={[button, styles.slot, styles.gap, { minWidth, borderColor: colors.onPrimary }]}
          />
        ) : (
          <MovingElement key={slot} id={pieces[word][slot]!}>
            <TouchableOpacity
              {...languageProps}
              accessibilityRole="button"
              accessibilityState={{ selected: true, disabled: isJudging }}
              aria-pressed
              disabled={isJudging}
              onPress={() => removeAnswerWithIndexes(word, slot)}
              style={[
                button,
                styles.slot,
                {
                  minWidth,
                  borderColor: colors.grayLight,
                  backgroundColor: colors.background,
                },
              ]}
            >
              <ThemedText type="onBackground">{text}</ThemedText>
            </TouchableOpacity>
          </MovingElement>
        ),
      )}
    </View>
  ));
};

const Step = () => {
  const { currentActivity: slide, currentStep: step, ...lesson } = useActivityContext();
  const { isCurrentStepComplete, goNext } = lesson;
  const { primary } = useFont();
  const { view } = useStepScroll(isCurrentStepComplete);
  const building = useBuilding();
  const { pool, pieces, wrongTries, isJudging, look, verify } = building;
  const taken = pieces.flat().filter((piece) => piece !== undefined);
  const { isBack } = useDirection(taken);
  /** All slots are as wide as the widest piece, so that filling one doesn't move the others. */
  const [width, setWidth] = useState(0);
  const widen = (piece: number) =>
    setWidth((now) => Math.max(now, Math.min(piece - PIECE_EXTRA_WIDTH, MAX_SLOT_WIDTH)));
  const hasHint = !!step?.hint && wrongTries >= (Number(step.maxHints) || USUAL_TRIES);

  return (
    <StepPage
      view={view}
      image={step?.image}
      footer={
        isCurrentStepComplete ? (
          <ContinueButton onPress={goNext} />
        ) : (
          <CheckButton isVisible={taken.length === pool.length} onPress={verify} />
        )
      }
    >
      <Band style={{ zIndex: isBack ? 0 : 1 }}>
        <ThemedText type="onPrimary" style={styles.prompt}>
          {trueBeginnerStr(step, 'text', slide.trueBeginner)}
        </ThemedText>
        {/* Slots and answer share one view: unmounting the animated view would stop its fade. */}
        <Animated.View style={[styles.words, look]}>
          {isCurrentStepComplete ? (
            <ThemedText type="onPrimary" fontSize="medium" style={[primary.bold, styles.prompt]}>
              {`${step?.answer ?? ''}`}
            </ThemedText>
          ) : (
            <Slots {...building} width={width} />
          )}
        </Animated.View>
        {hasHint && !isCurrentStepComplete && (
          <SoundProvider url={step.hint}>
            <IconAudioPlayerWithContext text="Hint" fontSize="extraSmall" />
          </SoundProvider>
        )}
      </Band>
      <View style={[maxWidthBox, styles.options]}>
        {pool.map((text, piece) => (
          <KeepSpace key={piece} isEmpty={taken.includes(piece)}>
            {!taken.includes(piece) && (
              <MovingElement id={piece} onWidth={widen}>
                <ChoiceBubble
                  text={text}
                  disabled={isJudging}
                  onPress={() => building.chooseOptionWithIndex(piece)}
                />
              </MovingElement>
            )}
          </KeepSpace>
        ))}
      </View>
    </StepPage>
  );
};

/** The student puts an answer together from its pieces. */
export const DefinitionsOrder = () => {
  const { visit, currentStepIndex } = useActivityContext();
  return (
    <MoveAnimations key={`${visit} ${currentStepIndex}`}>
      <Step />
    </MoveAnimations>
  );
};

const styles = StyleSheet.create({
  prompt: { textAlign: 'center' },
  words: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 24,
    rowGap: 8,
    minHeight: 64,
    paddingTop: 16,
    paddingBottom: 8,
  },
  word: { flexDirection: 'row', gap: 10 },
  slot: { minHeight: 44, paddingHorizontal: SLOT_PADDING },
  gap: { borderWidth: 0, borderBottomWidth: 2, borderStyle: 'dashed', borderRadius: 0 },
  options: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: 10,
    padding: 20,
  },
});
