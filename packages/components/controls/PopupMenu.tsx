import { useState } from 'react';
import { View } from 'react-native';
import { Menu, type MenuProps } from 'react-native-paper';

/**
 * The toolkit's menu under its anchor. It is mounted with its first opening: a closed one would
 * draw the keyboard's focus to its anchor as soon as the page appears.
 */
export const PopupMenu = ({ visible, anchor, children, ...rest }: MenuProps) => {
  const [wasOpened, setWasOpened] = useState(visible);
  if (visible && !wasOpened) setWasOpened(true);
  if (!wasOpened && !('x' in Object(anchor))) return anchor as React.ReactNode;
  return (
    <Menu visible={visible} anchor={anchor} anchorPosition="bottom" {...rest}>
      <View role="menu">{children}</View>
    </Menu>
  );
};
