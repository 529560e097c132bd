import { useLayoutEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { isWebPlatform, useMotion } from '@talkvane/themes';
import { extraSmallPaddingBox, Flier, maxWidthBox } from '../atoms';
import { useFeedbackSounds } from '../sound';
import { useCheckInPlace } from './check-place';
import { ChoiceBubble, ChoiceBubbleStatus } from './ChoiceBubble';

type OptionChooseContainerProps = {
  /** In the order in which they are shown: texts, or addresses of sounds or pictures. */
  options: string[];
  answer?: string;
  /** Hears once whether the choice was right. Without it nothing is judged. */
  onAnswer?: (isRight: boolean) => void;
  disabled?: boolean;
  /** Whether a choice waits for the Check button. */
  checkButtonActive?: boolean;
  audioMode?: boolean;
  isImage?: boolean;
  /** The option that has left for another place; its room is kept. Empty while none has. */
  gone?: string;
  /** Each change clears the choice and its mark. */
  index?: number;
  scrollToEnd?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

type Choice = { round: string; selected?: number; isAnswered?: boolean };

const ARRIVAL_WAY = 40;

/** The answers of the next question come from the side from which the next page does. */
const useArrival = (options: string[]) => {
  const [way] = useState(() => new Animated.Value(0));
  const { enter } = useMotion();
  const key = JSON.stringify(options);
  const shown = useRef(key);
  useLayoutEffect(() => {
    if (shown.current === key) return;
    shown.current = key;
    way.setValue(1);
    Animated.timing(way, {
      toValue: 0,
      duration: enter,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: !isWebPlatform,
    }).start();
  }, [key, way, enter]);
  return {
    opacity: way.interpolate({ inputRange: [0, 1], outputRange: [1, 0.3] }),
    transform: [{ translateX: Animated.multiply(way, ARRIVAL_WAY) }],
  };
};

/** The possible answers of a step: takes a choice, judges it and tells its activity. */
export const OptionChooseContainer = ({
  options,
  answer,
  onAnswer,
  disabled = false,
  checkButtonActive = true,
  audioMode = false,
  isImage = false,
  gone,
  index = 0,
  scrollToEnd,
  containerStyle,
}: OptionChooseContainerProps) => {
  const { playSuccess, playError } = useFeedbackSounds();
  const arrival = useArrival(options);
  const round = JSON.stringify([index, options, gone]);
  const [latest, setChoice] = useState<Choice>({ round });
  // What was chosen in another round is out of date at once, before anything is drawn.
  const choice: Choice = latest.round === round ? latest : { round };
  const { selected, isAnswered = false } = choice;

  const judge = (place?: number) => {
    if (!onAnswer || disabled || isAnswered) return;
    const isRight = place !== undefined && options[place] === answer;
    (isRight ? playSuccess : playError)();
    setChoice({ round, selected: place, isAnswered: true });
    onAnswer(isRight);
    scrollToEnd?.();
  };
  const select = (place: number) => {
    if (isAnswered) return;
    setChoice({ round, selected: place });
    scrollToEnd?.();
    if (!checkButtonActive) judge(place);
  };
  useCheckInPlace(checkButtonActive && !isAnswered && selected !== undefined, () =>
    judge(selected),
  );
  const statusOf = (place: number) => {
    if (place !== selected) return ChoiceBubbleStatus.DEFAULT;
    if (!isAnswered) return ChoiceBubbleStatus.SELECTED;
    return options[place] === answer ? ChoiceBubbleStatus.CORRECT : ChoiceBubbleStatus.INCORRECT;
  };

  const draw = (option: string, place: number) => (
    <ChoiceBubble
      key={place}
      text={audioMode ? `Audio ${place + 1}` : option}
      audioUrl={audioMode ? option : undefined}
      isImage={isImage}
      status={statusOf(place)}
      isSelected={place === selected}
      optionKey={`${place + 1}`}
      disabled={disabled}
      onPress={() => select(place)}
    />
  );

  return (
    <Animated.View
      style={[
        maxWidthBox,
        extraSmallPaddingBox,
        styles.column,
        isImage && styles.pictures,
        containerStyle,
        // Answers that fly are measured where they stand.
        gone === undefined && arrival,
      ]}
    >
      {options.map((option, place) => {
        if (gone === undefined) return draw(option, place);
        return option === gone ? (
          <View key={place} aria-hidden style={styles.gone}>
            {draw(option, place)}
          </View>
        ) : (
          <Flier key={`${place} ${option}`} id={option}>
            {draw(option, place)}
          </Flier>
        );
      })}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  /** The answers stand in the middle of what the question leaves free. */
  column: { borderRadius: 6, gap: 12, marginVertical: 'auto' },
  gone: { opacity: 0 },
  pictures: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 8,
  },
});
