import { useState } from 'react';
import {
  StyleSheet,
  TouchableOpacity,
  View,
  type DimensionValue,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { stringEnum } from '@talkvane/shared-types';
import { useStyledTheme } from '@talkvane/themes';
import { InterText } from '../../pieces/InterText';
import { ChoiceMenu } from '../../controls/ChoiceMenu';
import { Icon } from '../../icons/Icon';

/** The style of the button. `CUSTOM` has no style except for the `style` prop. */
export const DropdownInputType = stringEnum('PRIMARY', 'SECONDARY', 'MINIMAL', 'CUSTOM');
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
  const [selectedKey, setSelectedKey] = useState(defaultValue?.key);
  const [previousDefault, setPreviousDefault] = useState(defaultValue);
  if (previousDefault !== defaultValue) {
    setPreviousDefault(defaultValue);
    setSelectedKey(defaultValue?.key);
  }
  // Shows no selection if the selected item is no longer in `data`.
  const selected = data.find(({ key }) => key === selectedKey);

  const typeStyles: Record<DropdownInputType, ViewStyle> = {
    PRIMARY: { ...box, borderColor: color.primary, backgroundColor: color.primary },
    SECONDARY: { ...box, borderColor: color.border, backgroundColor: color.white },
    MINIMAL: { justifyContent: 'flex-end' },
    CUSTOM: {},
  };
  const textColor = type === DropdownInputType.PRIMARY ? color.white : color.black;

  return (
    <ChoiceMenu
      anchor={(open, isOpen) => (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={selected?.label || placeholder || undefined}
          aria-expanded={isOpen}
          hitSlop={8}
          onPress={open}
          style={[styles.button, { width }, typeStyles[type], style]}
        >
          <InterText
            numberOfLines={1}
            color={selected ? textColor : color.dark3}
            style={styles.text}
          >
            {selected?.label ?? placeholder}
          </InterText>
          <View style={styles.caret}>
            <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={10} color={textColor} />
          </View>
        </TouchableOpacity>
      )}
      choices={data.map((item) => ({
        title: item.label,
        titleStyle: item === selected && { color: color.primary },
        onPress: () => {
          setSelectedKey(item.key);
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
