import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { TextInput, type TextInputProps } from 'react-native-paper';
import { FieldLabel } from '../../base/FieldLabel';
import { ChoiceMenu } from '../../controls/ChoiceMenu';
import { SelectInputButton } from './SelectInputButton';
import { useChosenItem } from './useChosenItem';

type SelectItem<Value> = { title: string; value: Value };

type SelectInputProps<Value> = Omit<TextInputProps, 'onChange' | 'value' | 'render' | 'label'> & {
  items: readonly SelectItem<Value>[];
  label?: string;
  /** The value of the selected item. Replaces the student's selection when this value or the items change. */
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
  const [chosen, setChosen] = useChosenItem(items, defaultItemValue);

  // The label takes the place of a placeholder until an item is selected.
  return (
    <TextInput
      mode="outlined"
      {...field}
      label={label && <FieldLabel>{label}</FieldLabel>}
      autoComplete={autoComplete}
      value={chosen?.title ?? ''}
      render={({ onLayout }) => (
        <View onLayout={onLayout}>
          <ChoiceMenu
            contentStyle={menuStyle}
            anchor={(open, isOpen) => (
              <SelectInputButton
                label={label}
                title={chosen?.title}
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
                setChosen(item);
                onChange?.(item);
              },
            }))}
          />
        </View>
      )}
    />
  );
};
