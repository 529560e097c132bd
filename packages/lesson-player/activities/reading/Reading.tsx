import { CollapsableText, ContinueButton } from '../../pieces';
import { AudioPlayerWithContext, AudioPlayerWithProvider, SoundProvider } from '../../sound';
import { useActivityContext } from '../../state';
import { Band, BandTitle, PageCard, StepPage, useAudioPlayerColors } from '../steps';
import { ReadAlongText } from './ReadAlongText';

/** The student reads along with a recording. The slide is complete when the recording ends. */
export const Reading = () => {
  const playerColors = useAudioPlayerColors();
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
          <AudioPlayerWithContext
            {...playerColors}
            isRequired
            onReproduce={completeCurrentActivity}
          />
        </Band>
        <PageCard>
          <ReadAlongText record={slide} isTrueBeginner={slide.trueBeginner} />
        </PageCard>
      </SoundProvider>
    </StepPage>
  );
};

/** The student listens first and can open the transcript. */
export const ReadingListening = () => {
  const playerColors = useAudioPlayerColors();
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
          {...playerColors}
          isRequired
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
