import { isWebPlatform, fieldText } from '@talkvane/themes';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TextInput, useWindowDimensions } from 'react-native';
import { MD2Colors } from 'react-native-paper';
import { Colors, useColors } from '../../../ui';
import { WordMenu } from '../pictures/WordMenu';
import { useActions, useStore } from './store';

type Props = {
  type: 'select' | 'text';
  /** The field's place among the blanks, counted from 1. */
  number: number;
  /** What its answer is kept under. */
  index: number;
  correctAnswer: string;
  /** Once all are right, which is also when each is written as it should be. */
  disabled: boolean;
};

const LEAST_WIDTH = 55;
const LETTER_WIDTH = 10;

export const FillInTheBlankInput = ({ type, number, index, correctAnswer, disabled }: Props) => {
  const { t } = useTranslation();
  const { gray } = useColors();
  const { fontScale } = useWindowDimensions();
  const { userAnswers, areErrorsVisible, possibleAnswers } = useStore();
  const { setAnswer } = useActions();
  const { answer: given = '', correct } = userAnswers[index] ?? {};
  const answer = disabled ? correctAnswer : given;
  const isWrong = areErrorsVisible && !correct;
  const name = t('lp.blank', { number });

  if (type === 'select') {
    return (
      <WordMenu
        name={name}
        value={answer}
        words={possibleAnswers}
        onChoose={(word) => setAnswer(index, word, correctAnswer)}
        color={isWrong ? MD2Colors.red200 : gray}
        isWrong={isWrong}
        glowing={!answer}
        animationDelay={2000}
        disabled={disabled}
      />
    );
  }
  return (
    <TextInput
      // Phones know no invalid fields.
      accessibilityLabel={isWrong && !isWebPlatform ? `${name}, ${t('lp.wrong')}` : name}
      aria-invalid={isWrong}
      autoCapitalize="none"
      autoComplete="off"
      autoCorrect={false}
      spellCheck={false}
      value={answer}
      editable={!disabled}
      onChangeText={(text) => setAnswer(index, text, correctAnswer)}
      style={[
        styles.field,
        {
          width: Math.max(LEAST_WIDTH, (answer.length + 1) * LETTER_WIDTH * fontScale),
        },
        isWrong && styles.wrong,
      ]}
    />
  );
};

const styles = StyleSheet.create({
  field: {
    ...fieldText,
    minHeight: 28,
    maxWidth: '100%',
    paddingVertical: 2,
    paddingHorizontal: 4,
    borderBottomWidth: 2,
    borderColor: Colors.onBackgroundAltSecondary,
    textAlign: 'center',
  },
  wrong: { backgroundColor: MD2Colors.red200, textDecorationLine: 'line-through' },
});
