import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';
import { Menu, TextInput, type TextInputProps } from 'react-native-paper';
import { useStyledTheme } from '@talkvane/themes';
import { Loading } from '../../base/Loading';
import { PopupMenu } from '../../controls/PopupMenu';
import { SelectInputButton } from './SelectInputButton';
import { useChosenItem } from './use-chosen-item';

type SelectItem<Value> = { title: string; value: Value };

export type SelectInputProps<Value> = Omit<
  TextInputProps,
  'onChange' | 'value' | 'render' | 'label'
> & {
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
  loading = false,
  autoComplete = 'off',
  icon,
  menuStyle,
  ...field
}: SelectInputProps<Value>) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const [isOpen, setIsOpen] = useState(false);
  const [chosen, setChosen] = useChosenItem(items, defaultItemValue);
  const close = () => setIsOpen(false);

  // The field's label stands where a placeholder would, until there is a choice.
  return (
    <TextInput
      mode="outlined"
      {...field}
      label={label}
      autoComplete={autoComplete}
      value={chosen?.title ?? ''}
      render={({ onLayout }) =>
        loading ? (
          <View onLayout={onLayout} style={[styles.area, styles.loading]}>
            <Loading color={color.primary} />
          </View>
        ) : (
          <View onLayout={onLayout}>
            <PopupMenu
              visible={isOpen}
              onDismiss={close}
              contentStyle={menuStyle}
              anchor={
                <SelectInputButton
                  title={chosen?.title}
                  icon={icon}
                  accessibilityLabel={[label, chosen?.title, field.error && t('vtapp.kit.invalid')]
                    .filter(Boolean)
                    .join(', ')}
                  aria-expanded={isOpen}
                  onPress={() => setIsOpen(true)}
                  style={styles.area}
                />
              }
            >
              {items.map((item) => (
                <Menu.Item
                  key={item.title}
                  title={item.title}
                  onPress={() => {
                    setChosen(item);
                    onChange?.(item);
                    close();
                  }}
                />
              ))}
            </PopupMenu>
          </View>
        )
      }
    />
  );
};

const styles = StyleSheet.create({
  area: { minHeight: 56, paddingHorizontal: 14 },
  loading: { alignItems: 'flex-end', justifyContent: 'center', paddingHorizontal: 16 },
});
