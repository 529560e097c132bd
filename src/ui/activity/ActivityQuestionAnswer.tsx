import { BodyText, useLanguageProps } from '@talkvane/components';
import { VerdictMark } from '@talkvane/lesson-player';
import { animateTo, primaryFontFamily } from '@talkvane/themes';
import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';
import { MD2Colors } from 'react-native-paper';

type Props = {
  isCorrect: boolean;
  text: string;
  index: number;
  selected: boolean;
  setSelected: (index: number) => void;
  /** Whether the selected answer is colored as right or wrong. */
  showResult: boolean;
};

const shake = (offset: Animated.Value) => {
  const move = (toValue: number, duration: number) => animateTo(offset, toValue, { duration });

  return Animated.sequence([
    move(-5, 30),
    move(5, 60),
    move(0, 30),
    move(-5, 30),
    move(5, 60),
    move(0, 30),
  ]);
};

export const ActivityQuestionAnswer = ({
  isCorrect,
  text,
  index,
  selected,
  setSelected,
  showResult,
}: Props) => {
  const [offset] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!showResult || isCorrect) return;
    const shaking = shake(offset);
    shaking.start();
    return () => {
      shaking.stop();
      offset.setValue(0);
    };
  }, [showResult, isCorrect, offset]);

  const languageProps = useLanguageProps(text);
  const verdict = selected && showResult && (isCorrect ? styles.right : styles.wrong);
  return (
    <Animated.View style={selected && { transform: [{ translateX: offset }] }}>
      <Pressable
        {...languageProps}
        role="radio"
        aria-checked={selected}
        onPress={() => setSelected(index)}
        style={[styles.answer, selected && styles.selected, verdict]}
      >
        <BodyText color={verdict ? 'white' : undefined} style={styles.text}>
          {text}
        </BodyText>
        {verdict && <VerdictMark isRight={isCorrect} style={styles.mark} />}
      </Pressable>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  answer: {
    padding: 10,
    marginBottom: 15,
    borderWidth: 3,
    borderBottomWidth: 5,
    borderRadius: 15,
    borderColor: MD2Colors.grey200,
    backgroundColor: 'white',
  },
  selected: { borderColor: MD2Colors.blue400 },
  wrong: { backgroundColor: MD2Colors.red500, borderColor: MD2Colors.red700 },
  right: { backgroundColor: MD2Colors.green500, borderColor: MD2Colors.green700 },
  text: { ...primaryFontFamily.medium, textAlign: 'center' },
  mark: { top: -12, right: -8 },
});
