import type { ReactNode, Ref } from 'react';
import {
  StyleSheet,
  TouchableOpacity,
  View,
  type TouchableOpacityProps,
  type ViewInstance,
} from 'react-native';
import { useTranslation } from 'react-i18next';
import { useStyledTheme, useToolkitTheme } from '@talkvane/themes';
import { Loading } from '../../base/Loading';
import { VTText } from '../../base/VTText';

type SelectInputButtonProps = Omit<TouchableOpacityProps, 'children'> & {
  /** What the field around it is called. */
  label?: string;
  title?: string;
  placeholder?: string;
  icon?: ReactNode;
  /** The choice isn't accepted. */
  error?: boolean;
  /** There is nothing to choose from yet. */
  loading?: boolean;
  ref?: Ref<ViewInstance>;
};

/** As much as the texts of the toolkit's other fields. */
const LARGEST = 1.5;

/** What stands in a field that is chosen and not typed. */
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
  const { colors } = useToolkitTheme();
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
        maxFontSizeMultiplier={LARGEST}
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
