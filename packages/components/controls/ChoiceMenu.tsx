import { useState, type ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { ReadBelowFirst } from '../timing/ReadFirst';
import { MenuItem } from './MenuItem';
import { PopupMenu } from './PopupMenu';

type Props = {
  /** Draws what opens the menu. */
  anchor: (open: () => void, isOpen: boolean) => ReactNode;
  choices: { title: string; titleStyle?: StyleProp<TextStyle>; onPress?: () => void }[];
  contentStyle?: StyleProp<ViewStyle>;
  /** For menus that are filled in one after another: the next can be pressed at once. */
  goesOn?: boolean;
};

/** A menu that closes with whatever is chosen. */
export const ChoiceMenu = ({ anchor, choices, contentStyle, goesOn }: Props) => {
  const [isOpen, setIsOpen] = useState(false);
  const [closings, setClosings] = useState(0);
  const close = () => {
    setIsOpen(false);
    if (!goesOn) setClosings((last) => last + 1);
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
      {/* The second of two presses on a choice was meant for nothing beneath. */}
      {closings > 0 && <ReadBelowFirst shown={`${closings}`} />}
    </>
  );
};
