import { StyleSheet } from 'react-native';
import { hasKeyboard } from '@talkvane/themes';
import { smallPaddingBox, TranslatableText } from '../pieces';
import type { TextAudioPart } from '../content/slide';
import { useColors, useLessonContext } from '../provider';
import { AudioPlayer, type SoundControls } from '../sound';
import { useKaraoke } from './KaraokeText';

/**
 * An audio player with its text below. The lesson's translation button sets the text's language, and the
 * text's own button shows the other language. The highlighted part follows the nearest `SoundProvider`, so
 * `sound` must be that provider's sound.
 */
export const KaraokeAudioPlayer = ({
  text,
  textAudioParts,
  textTranslation,
  onReproduce,
  sound,
}: {
  /** The text as HTML. Ignored if there are `textAudioParts`. */
  text?: string;
  textAudioParts?: (TextAudioPart | undefined)[];
  textTranslation?: string;
  onReproduce?: () => void;
  sound: SoundControls;
}) => {
  const colors = useColors();
  const { translationActive } = useLessonContext();
  const fontSize = hasKeyboard ? 'extraSmall' : 'small';
  const karaoke = useKaraoke(textAudioParts, fontSize);
  const original = karaoke ?? text;
  const isTranslated = translationActive && !!textTranslation;
  return (
    <>
      <AudioPlayer
        sound={sound}
        barContainerColor={colors.grayLight}
        activeColor={colors.primary}
        inactiveColor={colors.grayDark}
        containerStyle={smallPaddingBox}
        onReproduce={onReproduce}
      />
      <TranslatableText
        translation={isTranslated ? original : textTranslation}
        isMarkdown={!karaoke}
        isHtml={!karaoke}
        fontSize={fontSize}
        containerStyle={styles.full}
        textStyle={styles.text}
      >
        {isTranslated ? textTranslation : original}
      </TranslatableText>
    </>
  );
};

const styles = StyleSheet.create({
  full: { width: '100%' },
  text: { paddingVertical: 0, marginVertical: 0 },
});
