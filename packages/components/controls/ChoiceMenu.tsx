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
  /**
   * Lets the page react to presses as soon as the menu closes, so that students can quickly fill the next
   * blank.
   */
  skipsTapGuard?: boolean;
};

/** A menu that closes when an item is selected. */
export const ChoiceMenu = ({ anchor, choices, contentStyle, skipsTapGuard }: Props) => {
  const [isOpen, setIsOpen] = useState(false);
  const [closeCount, setCloseCount] = useState(0);
  const close = () => {
    setIsOpen(false);
    if (!skipsTapGuard) setCloseCount((last) => last + 1);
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
      {closeCount > 0 && <TapGuardBelow resetKey={`${closeCount}`} />}
    </>
  );
};
