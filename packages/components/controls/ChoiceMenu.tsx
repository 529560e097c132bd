import { useState, type ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { MenuItem } from './MenuItem';
import { PopupMenu } from './PopupMenu';

type Props = {
  /** Draws what opens the menu. */
  anchor: (open: () => void, isOpen: boolean) => ReactNode;
  choices: { title: string; titleStyle?: StyleProp<TextStyle>; onPress?: () => void }[];
  contentStyle?: StyleProp<ViewStyle>;
};

/** A menu that closes with whatever is chosen. */
export const ChoiceMenu = ({ anchor, choices, contentStyle }: Props) => {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <PopupMenu
      visible={isOpen}
      onDismiss={close}
      anchor={anchor(() => setIsOpen(true), isOpen)}
      contentStyle={contentStyle}
    >
      {choices.map(({ onPress, ...choice }, index) => (
        <MenuItem
          key={index}
          {...choice}
          onPress={() => {
            close();
            onPress?.();
          }}
        />
      ))}
    </PopupMenu>
  );
};
