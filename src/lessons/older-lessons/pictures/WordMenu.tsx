import { ChoiceMenu } from '@talkvane/components';
import Color from 'color';
import { useTranslation } from 'react-i18next';
import { useColors } from '../../../ui';
import { GlowingButton } from './GlowingButton';

type Props = {
  /** Names the blank for screen readers. */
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

/** A blank for a word: a button that opens a menu with the slide's words. */
export const WordMenu = ({ name, value, words, onChoose, isWrong, ...button }: Props) => {
  const { t } = useTranslation();
  const { primary } = useColors();
  const label = value ? `${name}: ${value}` : name;
  return (
    <ChoiceMenu
      skipsTapGuard
      anchor={(open) => (
        <GlowingButton
          {...button}
          accessibilityLabel={isWrong ? `${label}, ${t('lp.wrong')}` : label}
          glowColor={Color(primary).lighten(0.65).hex()}
          onPress={open}
          contentStyle={{ minWidth: 70 }}
          // Marks a wrong word not only by its color, because some students can't see the difference.
          textStyle={isWrong && { textDecorationLine: 'line-through' }}
        >
          {value}
        </GlowingButton>
      )}
      choices={words.map((word) => ({ title: word, onPress: () => onChoose(word) }))}
    />
  );
};
