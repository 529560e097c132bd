import { useState } from 'react';
import {
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { extraSmallPaddingBox, maxWidthBox, ThemedText } from '../../pieces';
import { ChoiceBubble, ChoiceBubbleStatus } from '../../choices';
import { useFeedbackSounds } from '../../sound';

/** The TRUE and FALSE buttons for a statement. */
export const TrueFalseContainer = ({
  blocked = false,
  correctAnswer,
  onAnswer,
  index = 0,
  containerStyle,
}: {
  blocked?: boolean;
  correctAnswer: boolean;
  onAnswer?: (isRight: boolean) => void;
  /** The statement's index. When it changes, the choice is cleared. */
  index?: number;
  containerStyle?: StyleProp<ViewStyle>;
}) => {
  // At a large font size, the two buttons don't fit side by side.
  const isStacked = useWindowDimensions().fontScale > 1.5;
  const { playSuccess, playError } = useFeedbackSounds();
  const round = `${index} ${correctAnswer}`;
  const [choice, setChoice] = useState<{ round: string; isTrue: boolean }>();

  const bubble = (isTrue: boolean) => {
    const isRight = isTrue === correctAnswer;
    const isChosen = choice?.round === round && choice.isTrue === isTrue;
    const verdict = isRight ? ChoiceBubbleStatus.CORRECT : ChoiceBubbleStatus.INCORRECT;
    return (
      <ChoiceBubble
        text={isTrue ? 'TRUE' : 'FALSE'}
        optionKey={isTrue ? '1' : '2'}
        disabled={blocked}
        isSelected={isChosen}
        status={isChosen ? verdict : ChoiceBubbleStatus.DEFAULT}
        onPress={() => {
          (isRight ? playSuccess : playError)();
          setChoice({ round, isTrue });
          onAnswer?.(isRight);
        }}
        style={isStacked ? styles.wide : styles.bubble}
      />
    );
  };
  return (
    <View
      style={[
        maxWidthBox,
        extraSmallPaddingBox,
        styles.row,
        isStacked && styles.stacked,
        containerStyle,
      ]}
    >
      {bubble(true)}
      <ThemedText fontType="secondary">OR</ThemedText>
      {bubble(false)}
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
  },
  stacked: { flexDirection: 'column' },
  bubble: { flex: 1, maxWidth: 280 },
  wide: { width: '100%', maxWidth: 280 },
});
