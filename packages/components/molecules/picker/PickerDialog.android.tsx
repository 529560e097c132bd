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
        // Remounts the picker when the empty first item is removed. Otherwise, Android would keep the
        // selected index, which then belongs to the next item.
        key={`${value === ''}`}
        ref={picker}
        selectedValue={value}
        // Selecting the empty first item only closes the dialog.
        onValueChange={(next) => (next === '' ? onClose() : onChange(next))}
        onBlur={onClose}
        mode={mode}
      >
        {/* An empty first item, because Android preselects the first one and only reports changes. */}
        {value === '' && <Picker.Item label="" value="" />}
        {items.map((item) => (
          <Picker.Item key={item.value} label={item.title} value={item.value} />
        ))}
      </Picker>
    </View>
  );
};
