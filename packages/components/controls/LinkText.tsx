import { memo, type ReactNode } from 'react';
import {
  StyleSheet,
  TouchableOpacity,
  type ColorValue,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { secondaryFontFamily, useStyledTheme } from '@talkvane/themes';
import { TestId } from '../base/test-ids';
import { VTText, type VTTextProps } from '../base/VTText';

type LinkTextProps = Omit<VTTextProps, 'style' | 'children' | 'onPress'> & {
  label?: ReactNode;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  fontSize?: number;
  color?: ColorValue;
};

export const LinkText = memo(function LinkText({
  label,
  onPress,
  style,
  textStyle,
  fontSize,
  color,
  testID = TestId.LINK_TEXT,
  ...text
}: LinkTextProps) {
  const theme = useStyledTheme();
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={[styles.area, style]}>
      <VTText
        fontSize={fontSize || 12}
        fontFamily={secondaryFontFamily}
        color={color ?? theme.color.dark3}
        style={textStyle}
        testID={testID}
        {...text}
      >
        {label}
      </VTText>
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({ area: { marginVertical: 10 } });
