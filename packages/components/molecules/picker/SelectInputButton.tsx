import type { ReactNode, Ref } from 'react';
import {
  StyleSheet,
  TouchableOpacity,
  View,
  type TouchableOpacityProps,
  type ViewInstance,
} from 'react-native';
import { useTranslation } from 'react-i18next';
import { usePaperTheme, useStyledTheme } from '@talkvane/themes';
import { Loading } from '../../base/Loading';
import { VTText } from '../../base/VTText';

type SelectInputButtonProps = Omit<TouchableOpacityProps, 'children'> & {
  /** The label of the surrounding field. */
  label?: string;
  title?: string;
  placeholder?: string;
  icon?: ReactNode;
  /** Whether the selection is invalid. */
  error?: boolean;
  /** Whether the items are still loading. */
  loading?: boolean;
  ref?: Ref<ViewInstance>;
};

/** The maximum font scale, the same as in React Native Paper's text fields. */
const MAX_FONT_SCALE = 1.5;

/** The content of a select field: a button with the selected item. */
export const SelectInputButton = ({
  label,
  title,
  placeholder,
  icon,
  error,
  loading,
  ...touchable
}: SelectInputButtonProps) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const { colors } = usePaperTheme();
  if (loading) {
    return (
      <View onLayout={touchable.onLayout} style={styles.loading}>
        <Loading color={color.primary} />
      </View>
    );
  }
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={[label, title, error && t('vtapp.kit.invalid')]
        .filter(Boolean)
        .join(', ')}
      hitSlop={{ top: 8, bottom: 8, left: 12, right: 12 }}
      style={styles.row}
      {...touchable}
    >
      <VTText
        fontSize={16}
        maxFontSizeMultiplier={MAX_FONT_SCALE}
        color={title ? colors.text : colors.placeholder}
        style={styles.text}
      >
        {title || placeholder}
      </VTText>
      {icon}
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 56,
    paddingHorizontal: 14,
  },
  loading: {
    alignItems: 'flex-end',
    justifyContent: 'center',
    minHeight: 56,
    paddingHorizontal: 16,
  },
  text: { flexShrink: 1 },
});
