import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { Picker } from '@react-native-picker/picker';
import type { ChooserProps } from './item';

/** The system's own dialog. It belongs to a picker that stays out of sight. */
export const Chooser = ({ items, value = '', onChange, onClose, visible, mode }: ChooserProps) => {
  const picker = useRef<Picker<string | number>>(null);
  useEffect(() => {
    if (visible) picker.current?.focus();
  }, [visible]);
  return (
    <View style={{ display: 'none' }}>
      <Picker
        // A list that loses its first entry would go on to mark the place, not the choice.
        key={`${value === ''}`}
        ref={picker}
        selectedValue={value}
        // The empty entry stands for no choice.
        onValueChange={(next) => (next === '' ? onClose() : onChange(next))}
        onBlur={onClose}
        mode={mode}
      >
        {/* The system reports a choice only when it differs from the entry it started on. */}
        {value === '' && <Picker.Item label="" value="" />}
        {items.map((item) => (
          <Picker.Item key={item.value} label={item.title} value={item.value} />
        ))}
      </Picker>
    </View>
  );
};
