import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { TextInput, type TextInputProps } from 'react-native-paper';
import { FieldLabel } from '../../base/FieldLabel';
import { ChoiceMenu } from '../../controls/ChoiceMenu';
import { SelectInputButton } from './SelectInputButton';
import { useChosenItem } from './useChosenItem';

type SelectItem<Value> = { title: string; value: Value };

type SelectInputProps<Value> = Omit<TextInputProps, 'onChange' | 'value' | 'render' | 'label'> & {
  /** Items whose titles differ from each other. */
  items: readonly SelectItem<Value>[];
  label?: string;
  /** A change of this value, or of the items, replaces the choice. */
  defaultItemValue?: Value;
  onChange?: (item: SelectItem<Value>) => void;
  loading?: boolean;
  icon?: ReactNode;
  menuStyle?: StyleProp<ViewStyle>;
};

/** A field that opens a menu and shows what was chosen. */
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

  // The field's label stands where a placeholder would, until there is a choice.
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
