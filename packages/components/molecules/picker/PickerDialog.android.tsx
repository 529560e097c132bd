import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { Picker } from '@react-native-picker/picker';
import type { PickerDialogProps } from './item';

/** Android's own selection dialog, opened through a hidden `Picker`. */
export const PickerDialog = ({
  items,
  value = '',
  onChange,
  onClose,
  visible,
  mode,
}: PickerDialogProps) => {
  const picker = useRef<Picker<string | number>>(null);
  useEffect(() => {
    if (visible) picker.current?.focus();
  }, [visible]);
  return (
    <View style={{ display: 'none' }}>
      <Picker
        // Remounts when the empty first item is removed. Otherwise Android keeps the selected position
        // instead of the selected item.
        key={`${value === ''}`}
        ref={picker}
        selectedValue={value}
        // The empty item means that nothing was selected.
        onValueChange={(next) => (next === '' ? onClose() : onChange(next))}
        onBlur={onClose}
        mode={mode}
      >
        {/* Android only reports changes. Without this empty item, the first one couldn't be selected. */}
        {value === '' && <Picker.Item label="" value="" />}
        {items.map((item) => (
          <Picker.Item key={item.value} label={item.title} value={item.value} />
        ))}
      </Picker>
    </View>
  );
};
