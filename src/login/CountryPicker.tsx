import { Picker } from '@react-native-picker/picker';
import { primaryFontFamily } from '@talkvane/themes';
import { Platform, StyleSheet } from 'react-native';
import { MD2Colors } from 'react-native-paper';
import { Colors } from '../ui';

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
      height: 44,
      marginTop: 6,
      paddingHorizontal: 10,
      borderRadius: 8,
      borderColor: MD2Colors.grey500,
      backgroundColor: Colors.background,
      fontSize: 16,
      ...primaryFontFamily.regular,
    },
    default: {},
  }),
});
