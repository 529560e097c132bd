import { memo } from 'react';
import {
  StyleSheet,
  TouchableOpacity,
  type ColorValue,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { secondaryFontFamily, useStyledTheme } from '@talkvane/themes';
import { VTText, type VTTextProps } from '../../base/VTText';
import { Icon } from '../../icons/Icon';

type LinkButtonProps = Pick<VTTextProps, 'fontType' | 'textAlign'> & {
  text?: string;
  onPress?: () => void;
  color?: ColorValue;
  fontSize?: number;
  iconName?: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A text link with a chevron after it. */
const PlainLinkButton = ({
  text,
  onPress,
  color,
  fontSize = 14,
  fontType = 'medium',
  textAlign,
  iconName = 'chevron-right',
  disabled,
  style,
}: LinkButtonProps) => {
  const theme = useStyledTheme();
  const tint = color ?? theme.color.primary;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      disabled={disabled}
      onPress={onPress}
      style={[styles.row, style]}
    >
      <VTText
        color={tint}
        fontFamily={secondaryFontFamily}
        fontSize={fontSize}
        fontType={fontType}
        textAlign={textAlign}
        style={styles.text}
      >
        {text}
      </VTText>
      <Icon name={iconName} size={fontSize * 0.7} color={tint} />
    </TouchableOpacity>
  );
};

export const LinkButton = memo(PlainLinkButton);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { marginRight: 4 },
});
