import { PopupMenu } from '@talkvane/components';
import Color from 'color';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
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
  isWrong: boolean;
  glowing: boolean;
  animationDelay?: number;
  disabled?: boolean;
};

/** A word's place: a button that offers the slide's words. */
export const WordMenu = ({ name, value, words, onChoose, isWrong, ...button }: Props) => {
  const { t } = useTranslation();
  const { primary } = useColors();
  const [isOpen, setOpen] = useState(false);
  const answerAndHideMenu = (word: string) => {
    onChoose(word);
    setOpen(false);
  };
  const label = value ? `${name}: ${value}` : name;
  return (
    <PopupMenu
      visible={isOpen}
      onDismiss={() => setOpen(false)}
      anchor={
        <GlowingButton
          {...button}
          accessibilityLabel={isWrong ? `${label}, ${t('lp.wrong')}` : label}
          glowColor={Color(primary).lighten(0.65).hex()}
          onPress={() => setOpen(true)}
          contentStyle={{ minWidth: 70 }}
        >
          {value}
        </GlowingButton>
      }
    >
      {words.map((word, index) => (
        <Menu.Item key={index} title={word} onPress={() => answerAndHideMenu(word)} />
      ))}
    </PopupMenu>
  );
};
