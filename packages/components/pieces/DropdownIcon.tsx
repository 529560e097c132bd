import type { ColorValue } from 'react-native';
import { margin, usePaperTheme } from '@talkvane/themes';
import { Icon } from '../icons/Icon';

type DropdownIconProps = { isOpen?: boolean; color?: ColorValue; size?: number };

/** A chevron that shows whether a list is open. The row around the icon handles the presses. */
export const DropdownIcon = ({ isOpen, color, size = 10 }: DropdownIconProps) => {
  const { colors } = usePaperTheme();
  return (
    <Icon
      name={isOpen ? 'chevron-up' : 'chevron-down'}
      color={color ?? colors.dark1}
      size={size}
      style={margin(10)}
    />
  );
};
