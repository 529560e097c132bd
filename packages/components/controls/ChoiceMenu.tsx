import { useState, type ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { TapGuardBelow } from '../timing/TapGuard';
import { MenuItem } from './MenuItem';
import { PopupMenu } from './PopupMenu';

type Props = {
  /** Renders the element that opens the menu. */
  anchor: (open: () => void, isOpen: boolean) => ReactNode;
  choices: { title: string; titleStyle?: StyleProp<TextStyle>; onPress?: () => void }[];
  contentStyle?: StyleProp<ViewStyle>;
  /** Accepts presses at once after the menu has closed, for texts in which each blank opens a menu. */
  skipsTapGuard?: boolean;
};

/** A menu that closes when an item is chosen. */
export const ChoiceMenu = ({ anchor, choices, contentStyle, skipsTapGuard }: Props) => {
  const [isOpen, setIsOpen] = useState(false);
  const [closeCount, setClosings] = useState(0);
  const close = () => {
    setIsOpen(false);
    if (!skipsTapGuard) setClosings((last) => last + 1);
  };
  return (
    <>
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
      {/* Keeps a double tap on an item from also pressing something on the page below. */}
      {closeCount > 0 && <TapGuardBelow shown={`${closeCount}`} />}
    </>
  );
};
