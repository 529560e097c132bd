import { memo, useMemo } from 'react';
import { ThemedText, type SizeName } from '../pieces';
import type { TextAudioPart } from '../content/slide';
import { useColors } from '../provider';
import { useSoundContext } from '../sound';
import { findHighlightedPart, partBoundaries, textRuns } from './parts';

type Props = {
  texts?: (string | undefined)[];
  /** How long each text is spoken, in milliseconds. */
  textDurations?: TextAudioPart['seconds'][];
  fontSize?: SizeName;
};

const none: never[] = [];

/** Highlights the part of a text that the nearest `SoundProvider` is playing. */
export const KaraokeText = ({ texts = none, textDurations = none, fontSize }: Props) => {
  const { status } = useSoundContext();
  const boundaries = useMemo(() => partBoundaries(textDurations), [textDurations]);
  const position = status.isLoaded ? status.positionMillis : undefined;
  return (
    <TextRuns
      texts={texts}
      highlighted={findHighlightedPart(boundaries, position, texts.length)}
      fontSize={fontSize}
    />
  );
};

/**
 * Memoized, so that it re-renders only when another part is highlighted. The sound's position changes much more
 * often.
 */
const TextRuns = memo(function TextRuns({
  texts,
  highlighted,
  fontSize,
}: Required<Pick<Props, 'texts'>> & Pick<Props, 'fontSize'> & { highlighted: number }) {
  const colors = useColors();
  return textRuns(texts, highlighted).map((text, part) => (
    <ThemedText
      key={part}
      fontSize={fontSize}
      type={part === highlighted ? 'primary' : 'gray'}
      style={part === highlighted && { backgroundColor: colors.primaryLight }}
    >
      {text}
    </ThemedText>
  ));
});

/** Returns a memoized `KaraokeText`, or `undefined` if the text isn't divided into timed parts. */
export const useKaraoke = (parts?: (TextAudioPart | undefined)[], fontSize?: SizeName) =>
  useMemo(
    () =>
      parts && (
        <KaraokeText
          texts={parts.map((part) => part?.text)}
          textDurations={parts.map((part) => part?.seconds)}
          fontSize={fontSize}
        />
      ),
    [parts, fontSize],
  );
