import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Picker } from '@react-native-picker/picker';
import type { WheelProps } from './item';

/** Lets one item be chosen out of many. */
export const Wheel = ({ items, value = '', onChange, mode, label }: WheelProps) => {
  // A wheel always stands on an entry, and the one it starts on can't be chosen.
  const [startedEmpty] = useState(value === '');
  return (
    <Picker
      selectedValue={value}
      onValueChange={onChange}
      mode={mode}
      accessibilityLabel={label}
      style={styles.wheel}
    >
      {startedEmpty && <Picker.Item label="" value="" />}
      {items.map((item) => (
        <Picker.Item key={item.value} label={item.title} value={item.value} />
      ))}
    </Picker>
  );
};

const styles = StyleSheet.create({ wheel: { flex: 1, justifyContent: 'center' } });
