import { Fragment, useState } from 'react';
import { TouchableOpacity, type ColorValue } from 'react-native';
import { Divider } from 'react-native-paper';
import { usePaperTheme } from '@talkvane/themes';
import { MenuItem } from '../../controls/MenuItem';
import { PopupMenu } from '../../controls/PopupMenu';
import { useGlyphLabel } from '../../controls/buttons/useGlyphLabel';
import { Icon } from '../../icons/Icon';

export type DropdownMenuProps = {
  /** Each label must be unique, because it serves as a React key. */
  menuItems: { label: string; onPress: () => void }[];
  icon?: string;
  color?: ColorValue;
  size?: number;
  closeOnPress?: boolean;
};

/** An icon that opens a menu of actions. */
export const DropdownMenu = ({
  menuItems,
  icon = 'bars',
  color,
  size,
  closeOnPress = false,
}: DropdownMenuProps) => {
  const { colors } = usePaperTheme();
  const [isOpen, setIsOpen] = useState(false);
  const label = useGlyphLabel(icon);
  const close = () => setIsOpen(false);
  return (
    <PopupMenu
      visible={isOpen}
      onDismiss={close}
      anchor={
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={label}
          aria-expanded={isOpen}
          activeOpacity={0.75}
          hitSlop={12}
          onPress={() => setIsOpen(true)}
        >
          <Icon name={icon} color={color ?? colors.background} size={size} />
        </TouchableOpacity>
      }
    >
      {menuItems.map((item, index) => (
        <Fragment key={item.label}>
          {index > 0 && <Divider />}
          <MenuItem
            title={item.label}
            onPress={() => {
              if (closeOnPress) close();
              item.onPress();
            }}
          />
        </Fragment>
      ))}
    </PopupMenu>
  );
};
