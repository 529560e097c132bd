import { StyleSheet, View } from 'react-native';
import {
  dashedBorderBox,
  mediaQueryValues,
  MovingElement,
  roundedBox,
  ThemedText,
} from '../../pieces';
import { useColors, useFont, type ColorName } from '../../provider';

/** Shows the right answer once the student has found it. Reserves its space, so that nothing moves. */
export const AnswerBox = ({
  answer,
  color,
  textColor = color,
}: {
  answer?: string;
  color: ColorName;
  textColor?: ColorName;
}) => {
  const colors = useColors();
  const { primary } = useFont();
  return (
    <View style={[styles.container, { minHeight: mediaQueryValues().medium * 2 }]}>
      {answer === undefined ? (
        <View style={[roundedBox, dashedBorderBox, styles.empty, { borderColor: colors[color] }]} />
      ) : (
        <MovingElement id={answer}>
          <ThemedText type={textColor} fontSize="medium" style={[primary.bold, styles.answer]}>
            {answer}
          </ThemedText>
        </MovingElement>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  container: {
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: 15,
    marginBottom: 12,
  },
  empty: { width: '60%', maxWidth: 320, flexGrow: 1 },
  answer: { textAlign: 'center' },
});
