import { ChoiceMenu } from '@talkvane/components';
import { useTranslation } from 'react-i18next';
import { GlowingButton } from './GlowingButton';

/** The primary color, 65 % lighter. */
const GLOW_COLOR = '#A6D3FF';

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
  const label = value ? `${name}: ${value}` : name;
  return (
    <ChoiceMenu
      skipsTapGuard
      anchor={(open) => (
        <GlowingButton
          {...button}
          accessibilityLabel={isWrong ? `${label}, ${t('lp.wrong')}` : label}
          glowColor={GLOW_COLOR}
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
