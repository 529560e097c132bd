import { useEffect, useState } from 'react';
import {
  StyleSheet,
  TextInput,
  TouchableOpacity,
  View,
  type ColorValue,
  type StyleProp,
  type TextStyle,
} from 'react-native';
import { useTranslation } from 'react-i18next';
import { secondaryFontFamily, usePaperTheme, useStyledTheme } from '@talkvane/themes';
import { debounce, useLatest } from '@talkvane/utils';
import { Icon } from '../../icons/Icon';

const PAUSE_MS = 300;

export type SearchInputProps = {
  /** Called with the entered text when the user pauses typing. */
  onSearch?: (text: string) => void;
  placeholder?: string;
  iconColor?: ColorValue;
  /** Makes the field read-only. True by default, so pass `false` to let users type. */
  disabled?: boolean;
  style?: StyleProp<TextStyle>;
};

export const SearchInput = ({
  onSearch,
  placeholder,
  iconColor,
  disabled = true,
  style,
}: SearchInputProps) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const { colors } = usePaperTheme();
  const [text, setText] = useState('');

  const search = useLatest(onSearch);
  const [debouncedSearch] = useState(() =>
    debounce((query: string) => search.current?.(query), PAUSE_MS),
  );
  useEffect(() => debouncedSearch(text), [text, debouncedSearch]);
  // Cancels a pending search when the field unmounts.
  useEffect(() => () => void (search.current = undefined), [search]);

  const glyph = {
    size: 14,
    color: disabled ? colors.border : (iconColor ?? color.primary),
    style: styles.glyph,
  };
  return (
    <View>
      <TextInput
        value={text}
        onChangeText={setText}
        onEndEditing={() => debouncedSearch(text)}
        autoCapitalize="words"
        autoCorrect={false}
        editable={!disabled}
        selectTextOnFocus={!disabled}
        placeholder={placeholder}
        placeholderTextColor={color.dark3}
        accessibilityLabel={placeholder}
        style={[
          secondaryFontFamily.regular,
          styles.field,
          { borderColor: color.primary, color: color.dark1 },
          style,
        ]}
      />
      <View aria-hidden style={[styles.absolute, styles.search]}>
        <Icon name="search" {...glyph} />
      </View>
      {!!text && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={t('vtapp.kit.clear')}
          hitSlop={13}
          onPress={() => setText('')}
          style={[styles.absolute, styles.clear]}
        >
          <Icon name="times" {...glyph} />
        </TouchableOpacity>
      )}
    </View>
  );
};

export default SearchInput;

const styles = StyleSheet.create({
  field: {
    height: 38,
    borderWidth: 1,
    borderRadius: 19,
    paddingVertical: 0,
    paddingLeft: 46,
    paddingRight: 42,
    fontSize: 14,
  },
  absolute: { position: 'absolute', top: 13 },
  search: { left: 21, pointerEvents: 'none' },
  clear: { right: 16 },
  glyph: { width: 14, height: 16, lineHeight: 14, textAlign: 'center' },
});
