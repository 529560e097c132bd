import { TranslatableText } from '../../pieces';
import type { ActivitySlide, ActivityStep } from '../../content/slide';
import { useKaraoke } from '../../karaoke';

/** A text that highlights the part that is read aloud. True beginners see the translation first. */
export const ReadAlongText = ({
  record: { text, textAudioParts, textTranslation },
  isTrueBeginner = false,
}: {
  record: ActivitySlide | ActivityStep;
  isTrueBeginner?: boolean | string;
}) => {
  const karaoke = useKaraoke(textAudioParts);
  const plain = karaoke ?? text;
  const isTranslated = !!isTrueBeginner && !!textTranslation;
  return (
    <TranslatableText
      translation={isTranslated ? plain : textTranslation}
      isMarkdown={!karaoke}
      isHtml={!karaoke}
    >
      {isTranslated ? textTranslation : plain}
    </TranslatableText>
  );
};
