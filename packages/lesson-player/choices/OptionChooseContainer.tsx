import { useState } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { RequiredImages, TapGuard } from '@talkvane/components';
import { maxWidthBox, mediaQueryValues, MovingElement, smallPaddingBox } from '../pieces';
import { useFeedbackSounds } from '../sound';
import { CheckButton } from './CheckButton';
import { ChoiceBubble, ChoiceBubbleStatus } from './ChoiceBubble';

type OptionChooseContainerProps = {
  /** Texts, or URLs of sounds or images, in the order in which they are shown. */
  options: string[];
  answer?: string;
  /** Called once for each question, with true if the answer was right. If missing, answers aren't checked. */
  onAnswer?: (isRight: boolean) => void;
  disabled?: boolean;
  /** Whether the student confirms an answer with the Check button. If false, each answer is checked at once. */
  checkButtonActive?: boolean;
  audioMode?: boolean;
  isImage?: boolean;
  /** When this number changes, the student's choice and its check mark or cross are cleared. */
  index?: number;
  scrollToEnd?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

type Choice = { round: string; selected?: number; isAnswered?: boolean };

/** The answer options of a step. Checks the student's choice and reports it to the activity. */
export const OptionChooseContainer = ({
  options,
  answer,
  onAnswer,
  disabled = false,
  checkButtonActive = true,
  audioMode = false,
  isImage = false,
  index = 0,
  scrollToEnd,
  containerStyle,
}: OptionChooseContainerProps) => {
  const { playSuccess, playError } = useFeedbackSounds();
  const round = JSON.stringify([index, options]);
  const [latest, setChoice] = useState<Choice>({ round });
  // Ignores a choice from the previous step. If an effect cleared it instead, its check mark or cross would be
  // visible for a moment.
  const choice: Choice = latest.round === round ? latest : { round };
  const { selected, isAnswered = false } = choice;

  // If no option is right, any choice is accepted, so that the student can continue.
  const isRightAt = (position: number) =>
    options[position] === answer || !options.includes(answer ?? '');

  const checkAnswer = (position?: number) => {
    if (!onAnswer || disabled || isAnswered) return;
    const isRight = position !== undefined && isRightAt(position);
    (isRight ? playSuccess : playError)();
    setChoice({ round, selected: position, isAnswered: true });
    onAnswer(isRight);
    scrollToEnd?.();
  };
  const select = (position: number) => {
    if (isAnswered) return;
    setChoice({ round, selected: position });
    scrollToEnd?.();
    if (!checkButtonActive) checkAnswer(position);
  };
  const statusOf = (position: number) => {
    if (position !== selected) return ChoiceBubbleStatus.DEFAULT;
    if (!isAnswered) return ChoiceBubbleStatus.SELECTED;
    return isRightAt(position) ? ChoiceBubbleStatus.CORRECT : ChoiceBubbleStatus.INCORRECT;
  };

  return (
    <>
      <RequiredImages>
        {/* Ignores the second tap of a double tap on Next, because the answers may appear at its position. */}
        <TapGuard
          resetKey={round}
          style={[
            maxWidthBox,
            smallPaddingBox,
            styles.column,
            isImage && styles.rows,
            containerStyle,
          ]}
        >
          {options.map((option, position) => (
            <MovingElement key={`${position} ${option}`} id={option}>
              <ChoiceBubble
                text={audioMode ? `Audio ${position + 1}` : option}
                audioUrl={audioMode ? option : undefined}
                isImage={isImage}
                status={statusOf(position)}
                isSelected={position === selected}
                optionKey={`${position + 1}`}
                disabled={disabled}
                onPress={() => select(position)}
                style={isImage && { marginLeft: mediaQueryValues().small }}
              />
            </MovingElement>
          ))}
        </TapGuard>
      </RequiredImages>
      <CheckButton
        isVisible={checkButtonActive && !isAnswered && selected !== undefined}
        hasSafeArea={false}
        onPress={() => checkAnswer(selected)}
      />
    </>
  );
};

const styles = StyleSheet.create({
  column: { borderRadius: 6, rowGap: 12 },
  /** The row has no left padding, because each image has a left margin. */
  rows: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', paddingLeft: 0 },
});
