import { CollapsableText, ContinueButton } from '../../pieces';
import { AudioPlayerWithContext, AudioPlayerWithProvider, SoundProvider } from '../../sound';
import { useActivityContext } from '../../state';
import { Band, BandTitle, PageCard, StepPage, useBarColors } from '../steps';
import { ReadAlongText } from './ReadAlongText';

/** Read along with a voice. Heard to its end it is done. */
export const Reading = () => {
  const bar = useBarColors();
  const { currentActivity: slide, ...lesson } = useActivityContext();
  const { isCurrentActivityComplete, completeCurrentActivity, goNextWithoutSteps } = lesson;
  return (
    <StepPage
      image={slide.image}
      footer={isCurrentActivityComplete && <ContinueButton onPress={goNextWithoutSteps} />}
    >
      <SoundProvider url={slide.textAudio}>
        <Band>
          <BandTitle>{slide.title}</BandTitle>
          <AudioPlayerWithContext {...bar} isAwaited onReproduce={completeCurrentActivity} />
        </Band>
        <PageCard>
          <ReadAlongText record={slide} isTrueBeginner={slide.trueBeginner} />
        </PageCard>
      </SoundProvider>
    </StepPage>
  );
};

/** Listen first; what was said can be opened. */
export const ReadingListening = () => {
  const bar = useBarColors();
  const { currentActivity: slide, ...lesson } = useActivityContext();
  const { isCurrentActivityComplete, completeCurrentActivity, goNextWithoutSteps } = lesson;
  return (
    <StepPage
      image={slide.imagen}
      imageSize="largeImage"
      footer={isCurrentActivityComplete && <ContinueButton onPress={goNextWithoutSteps} />}
    >
      <Band>
        <BandTitle>{slide.title}</BandTitle>
        <AudioPlayerWithProvider
          url={slide.audio}
          {...bar}
          isAwaited
          onReproduce={completeCurrentActivity}
        />
        {!!slide.audio && (
          <CollapsableText
            text={slide.transcription}
            translationText={slide.transcriptionTranslation}
            isMarkdown
          />
        )}
      </Band>
    </StepPage>
  );
};
