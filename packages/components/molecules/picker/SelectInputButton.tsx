import type { ReactNode, Ref } from 'react';
import { StyleSheet, TouchableOpacity, type TouchableOpacityProps, type View } from 'react-native';
import { useToolkitTheme } from '@talkvane/themes';
import { VTText } from '../../base/VTText';

type SelectInputButtonProps = Omit<TouchableOpacityProps, 'children'> & {
  title?: string;
  placeholder?: string;
  icon?: ReactNode;
  ref?: Ref<View>;
};

/** As much as the texts of the toolkit's other fields. */
const LARGEST = 1.5;

/** What stands in a field that is chosen and not typed. */
export const SelectInputButton = ({
  title,
  placeholder,
  icon,
  style,
  ...touchable
}: SelectInputButtonProps) => {
  const { colors } = useToolkitTheme();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      hitSlop={{ top: 8, bottom: 8, left: 12, right: 12 }}
      style={[styles.row, style]}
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
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  text: { flexShrink: 1 },
});
