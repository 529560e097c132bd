import { PopupMenu } from '@talkvane/components';
import Color from 'color';
import { useState } from 'react';
import { Menu } from 'react-native-paper';
import { useColors } from '../../../ui';
import { GlowingButton } from './GlowingButton';

type Props = {
  /** What the word is for, to who can't see it. */
  name: string;
  value?: string;
  words: string[];
  onChoose: (word: string) => void;
  color: string;
  glowing: boolean;
  animationDelay?: number;
  disabled?: boolean;
};

/** A word's place: a button that offers the slide's words. */
export const WordMenu = ({ name, value, words, onChoose, ...button }: Props) => {
  const { primary } = useColors();
  const [isOpen, setOpen] = useState(false);
  return (
    <PopupMenu
      visible={isOpen}
      onDismiss={() => setOpen(false)}
      anchor={
        <GlowingButton
          {...button}
          accessibilityLabel={value ? `${name}: ${value}` : name}
          glowColor={Color(primary).lighten(0.65).hex()}
          onPress={() => setOpen(true)}
          contentStyle={{ minWidth: 70 }}
        >
          {value}
        </GlowingButton>
      }
    >
      {words.map((word) => (
        <Menu.Item
          key={word}
          title={word}
          onPress={() => {
            setOpen(false);
            onChoose(word);
          }}
        />
      ))}
    </PopupMenu>
  );
};
