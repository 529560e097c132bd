import { StyleSheet, TouchableOpacity, type StyleProp, type TextStyle } from 'react-native';
import { ThemedText2 } from '../pieces';
import { useColors } from '../provider';

/** An unobtrusive link at the bottom of an activity. */
export const LinkButton = ({
  text,
  textStyle,
  onPress,
}: {
  text: string;
  textStyle?: StyleProp<TextStyle>;
  onPress: () => void;
}) => {
  const colors = useColors();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={onPress}
      style={[styles.row, { backgroundColor: colors.offWhite }]}
    >
      <ThemedText2 fontSize={12} style={[styles.text, textStyle]}>
        {text}
      </ThemedText2>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    minHeight: 32,
  },
  text: { marginHorizontal: 4, textDecorationLine: 'underline' },
});
