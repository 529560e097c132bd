import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { TextInput, type TextInputProps } from 'react-native-paper';
import { FieldLabel } from '../../base/FieldLabel';
import { ChoiceMenu } from '../../controls/ChoiceMenu';
import { SelectInputButton } from './SelectInputButton';
import { useSelectedItem } from './useSelectedItem';

type SelectItem<Value> = { title: string; value: Value };

type SelectInputProps<Value> = Omit<TextInputProps, 'onChange' | 'value' | 'render' | 'label'> & {
  items: readonly SelectItem<Value>[];
  label?: string;
  /** The value that is selected at first, and again whenever `defaultItemValue` or `items` change. */
  defaultItemValue?: Value;
  onChange?: (item: SelectItem<Value>) => void;
  loading?: boolean;
  icon?: ReactNode;
  menuStyle?: StyleProp<ViewStyle>;
};

/** A field that opens a menu and shows the selected item. */
export const SelectInput = <Value,>({
  items,
  label,
  defaultItemValue,
  onChange,
  loading,
  autoComplete = 'off',
  icon,
  menuStyle,
  ...field
}: SelectInputProps<Value>) => {
  const [selected, setSelected] = useSelectedItem(items, defaultItemValue);

  // The label serves as the placeholder until an item is selected.
  return (
    <TextInput
      mode="outlined"
      {...field}
      label={label && <FieldLabel>{label}</FieldLabel>}
      autoComplete={autoComplete}
      value={selected?.title ?? ''}
      render={({ onLayout }) => (
        <View onLayout={onLayout}>
          <ChoiceMenu
            contentStyle={menuStyle}
            anchor={(open, isOpen) => (
              <SelectInputButton
                label={label}
                title={selected?.title}
                error={field.error}
                loading={loading}
                icon={icon}
                aria-expanded={isOpen}
                onPress={open}
              />
            )}
            choices={items.map((item) => ({
              title: item.title,
              onPress: () => {
                setSelected(item);
                onChange?.(item);
              },
            }))}
          />
        </View>
      )}
    />
  );
};
