import type { ReactNode } from 'react';
import {
  StyleSheet,
  TouchableOpacity,
  type ColorValue,
  type TouchableOpacityProps,
} from 'react-native';
import { Icon } from '../../icons/Icon';
import { useGlyphLabel } from './useGlyphLabel';

type IconButtonProps = TouchableOpacityProps & {
  name: string;
  size?: number;
  color?: ColorValue;
  solid?: boolean;
  /** A label beside the icon. */
  children?: ReactNode;
};

export const IconButton = ({
  size = 24,
  name,
  color,
  solid,
  disabled,
  style,
  children,
  ...rest
}: IconButtonProps) => {
  const label = useGlyphLabel(name);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={children ? undefined : label}
      disabled={disabled}
      style={[
        styles.button,
        { minWidth: size, minHeight: size, opacity: disabled ? 0.5 : 1 },
        style,
      ]}
      {...rest}
    >
      <Icon
        name={name}
        size={size}
        color={color}
        type={solid ? 'solid' : 'regular'}
        style={styles.glyph}
      />
      {children}
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center' },
  glyph: { marginHorizontal: 4 },
});
