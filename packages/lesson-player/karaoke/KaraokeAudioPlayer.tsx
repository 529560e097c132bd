import { StyleSheet } from 'react-native';
import { hasKeyboard } from '@talkvane/themes';
import { smallPaddingBox, TranslatableText } from '../pieces';
import type { TextAudioPart } from '../content/slide';
import { useColors, useLessonContext } from '../provider';
import { AudioPlayer, type SoundControls } from '../sound';
import { useKaraoke } from './KaraokeText';

/**
 * An audio player with the spoken text below. The lesson's translation button chooses the text's language. The
 * text's own button switches to the other language.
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
  /**
   * The sound to play. With `textAudioParts`, pass the sound of the nearest `SoundProvider`. That sound's
   * playback position determines which part of the text is highlighted.
   */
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
