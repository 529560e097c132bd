import { Picker } from '@react-native-picker/picker';
import { corner, styledTheme, textStyles } from '@talkvane/themes';
import { Platform, StyleSheet } from 'react-native';

type Props = {
  names: string[];
  selected: number;
  onSelect: (index: number) => void;
  accessibilityLabel: string;
};

export const CountryPicker = ({ names, selected, onSelect, accessibilityLabel }: Props) => (
  <Picker
    selectedValue={selected}
    onValueChange={(index) => onSelect(Number(index))}
    accessibilityLabel={accessibilityLabel}
    style={styles.picker}
  >
    {names.map((name, index) => (
      <Picker.Item key={index} label={name} value={index} />
    ))}
  </Picker>
);

const styles = StyleSheet.create({
  // Phones draw a wheel or a row of their own; a browser's drop-down is bare.
  picker: Platform.select({
    web: {
      minHeight: 51,
      marginTop: 6,
      paddingHorizontal: 20,
      borderRadius: corner.pill,
      borderColor: styledTheme.color.dark3,
      backgroundColor: styledTheme.color.background,
      ...textStyles.body,
    },
    default: {},
  }),
});
