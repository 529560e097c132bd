import { PopupMenu } from '@talkvane/components';
import { styledTheme } from '@talkvane/themes';
import Color from 'color';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Menu } from 'react-native-paper';
import { FontAwesomeProSolid, useColors } from '../../../ui';
import { GlowingButton } from './GlowingButton';

const GREY = styledTheme.color.dark3;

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
          contentStyle={[styles.place, !value && styles.empty]}
        >
          {value || <FontAwesomeProSolid name="chevronDown" size={12} color={GREY} />}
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

const styles = StyleSheet.create({
  place: { minWidth: 70 },
  empty: { borderWidth: 1, borderStyle: 'dashed', borderColor: GREY },
});
