import { useState } from 'react';
import {
  StyleSheet,
  TouchableOpacity,
  View,
  type DimensionValue,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { sameNames } from '@talkvane/shared-types';
import { useStyledTheme } from '@talkvane/themes';
import { InterText } from '../../pieces/InterText';
import { ChoiceMenu } from '../../controls/ChoiceMenu';
import { Icon } from '../../icons/Icon';

/** The look of the closed list. `CUSTOM` only uses the `style` prop. */
export const DropdownInputType = sameNames('PRIMARY', 'SECONDARY', 'MINIMAL', 'CUSTOM');
export type DropdownInputType = keyof typeof DropdownInputType;

export type DropdownItem = { key: string; value: string; label: string };

type SelectDropdownInputProps<Item extends DropdownItem> = {
  data: readonly Item[];
  /** The item that is selected until the user selects another one. */
  defaultValue?: Item;
  onSelect: (item: Item) => void;
  width?: DimensionValue;
  type?: DropdownInputType;
  placeholder?: string;
  style?: StyleProp<ViewStyle>;
};

/** A button with the selected item, which opens the list of all items. */
export const SelectDropdownInput = <Item extends DropdownItem>({
  data,
  defaultValue,
  onSelect,
  width,
  type = DropdownInputType.PRIMARY,
  placeholder = '',
  style,
}: SelectDropdownInputProps<Item>) => {
  const { color } = useStyledTheme();
  const [chosenKey, setChosenKey] = useState(defaultValue?.key);
  const [given, setGiven] = useState(defaultValue);
  if (given !== defaultValue) {
    setGiven(defaultValue);
    setChosenKey(defaultValue?.key);
  }
  // Shows no selection if the selected item is no longer in `data`.
  const chosen = data.find(({ key }) => key === chosenKey);

  const looks: Record<DropdownInputType, ViewStyle> = {
    PRIMARY: { ...box, borderColor: color.primary, backgroundColor: color.primary },
    SECONDARY: { ...box, borderColor: color.border, backgroundColor: color.white },
    MINIMAL: { justifyContent: 'flex-end' },
    CUSTOM: {},
  };
  const ink = type === DropdownInputType.PRIMARY ? color.white : color.black;

  return (
    <ChoiceMenu
      anchor={(open, isOpen) => (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={chosen?.label || placeholder || undefined}
          aria-expanded={isOpen}
          hitSlop={8}
          onPress={open}
          style={[styles.button, { width }, looks[type], style]}
        >
          <InterText numberOfLines={1} color={chosen ? ink : color.dark3} style={styles.text}>
            {chosen?.label ?? placeholder}
          </InterText>
          <View style={styles.caret}>
            <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={10} color={ink} />
          </View>
        </TouchableOpacity>
      )}
      choices={data.map((item) => ({
        title: item.label,
        titleStyle: item === chosen && { color: color.primary },
        onPress: () => {
          setChosenKey(item.key);
          onSelect(item);
        },
      }))}
    />
  );
};

const box: ViewStyle = {
  paddingVertical: 8,
  paddingHorizontal: 12,
  borderWidth: 1,
  borderRadius: 8,
};

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  text: { flexShrink: 1 },
  caret: { marginLeft: 8 },
});
