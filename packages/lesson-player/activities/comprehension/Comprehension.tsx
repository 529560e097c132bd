import { Animated, View } from 'react-native';
import { imageHeight, TranslatableText } from '../../pieces';
import { OptionChooseContainer, trueBeginnerStr } from '../../choices';
import { useActivityContext } from '../../state';
import {
  Band,
  BandTitle,
  CardOnBand,
  centered,
  SlideVideo,
  StepPage,
  StepText,
  useQuestion,
} from '../steps';

/** How long a question fades out before the next one appears. */
const FADE_OUT_MS = 800;

/** The student reads a text and answers questions about it. */
export const ComprehensionChoose = () => {
  const { currentActivity: slide } = useActivityContext();
  const { step, page, opacity, choice } = useQuestion({
    verdictMs: 500,
    fadeOutMs: FADE_OUT_MS,
    hasCommonText: true,
  });
  return (
    <StepPage {...page}>
      <CardOnBand>
        <TranslatableText translation={slide.textTranslation} isHtml>
          {slide.text}
        </TranslatableText>
      </CardOnBand>
      <Band>
        <Animated.View style={{ opacity }}>
          <BandTitle>{step?.text}</BandTitle>
        </Animated.View>
      </Band>
      <OptionChooseContainer {...choice} containerStyle={centered} />
    </StepPage>
  );
};

/** The student picks the words that match an image. */
export const ComprehensionImage1 = () => {
  const { step, page, choice } = useQuestion({ isTranslated: true });
  return (
    <StepPage {...page} imageSize="largeImage">
      {!step?.image && <View style={{ height: imageHeight('largeImage') }} />}
      <Band />
      <OptionChooseContainer {...choice} containerStyle={centered} />
    </StepPage>
  );
};

/** The student reads a question and picks the image that answers it. */
export const ComprehensionImage2 = () => {
  const { step, page, choice } = useQuestion({ isTranslated: true });
  return (
    <StepPage {...page} imageSize="largeImage">
      <Band>
        <BandTitle>{step?.text}</BandTitle>
        {!!step?.audio && <StepText />}
      </Band>
      <OptionChooseContainer {...choice} isImage />
    </StepPage>
  );
};

/** The student watches a video and answers questions about it. */
export const ComprehensionVideo = () => {
  const { currentActivity: slide } = useActivityContext();
  const { step, page, opacity, choice } = useQuestion({
    isTranslated: true,
    fadeOutMs: FADE_OUT_MS,
  });
  return (
    <StepPage {...page} image={undefined}>
      <SlideVideo src={slide.url} />
      <Band>
        <Animated.View style={{ opacity }}>
          <BandTitle>{trueBeginnerStr(step, 'text', slide.trueBeginner)}</BandTitle>
        </Animated.View>
      </Band>
      <OptionChooseContainer {...choice} containerStyle={centered} />
    </StepPage>
  );
};
