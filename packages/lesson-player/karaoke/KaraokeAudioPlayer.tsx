import { StyleSheet } from 'react-native';
import { hasKeyboard } from '@talkvane/themes';
import { smallPaddingBox, TranslatableText } from '../pieces';
import type { TextAudioPart } from '../content/slide';
import { useColors, useLessonContext } from '../provider';
import { AudioPlayer, type SoundControls } from '../sound';
import { useKaraoke } from './KaraokeText';

/**
 * A sound's bar with its text below, in the language that the student has switched to; the text's
 * own button shows the other one. Timed parts follow the nearest `SoundProvider`, so its sound must
 * be the one that is given.
 */
export const KaraokeAudioPlayer = ({
  text,
  textAudioParts,
  textTranslation,
  onReproduce,
  sound,
}: {
  /** HTML; timed parts take its place. */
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
