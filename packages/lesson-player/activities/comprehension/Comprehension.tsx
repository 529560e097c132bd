import { Animated, View } from 'react-native';
import { VimeoPlayer } from '@talkvane/components';
import { maxWidthBox, mediaQueryValues, TranslatableText } from '../../pieces';
import { OptionChooseContainer, trueBeginnerStr } from '../../choices';
import { useActivityContext } from '../../state';
import { Band, BandTitle, CardOnBand, centred, StepPage, StepText, useQuestion } from '../steps';
import { VIDEO_RATIO_16_9 } from '../types';

/** How long a question takes to go before the next one comes. */
const TURN_MS = 800;

/** Read a text and answer its questions. */
export const ComprehensionChoose = () => {
  const { currentActivity: slide } = useActivityContext();
  const { step, page, opacity, choice } = useQuestion({
    verdictMs: 500,
    turnMs: TURN_MS,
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
      <OptionChooseContainer {...choice} containerStyle={centred} />
    </StepPage>
  );
};

/** Look at a picture and pick the words for it. */
export const ComprehensionImage1 = () => {
  const { step, page, choice } = useQuestion({ isTranslated: true });
  return (
    <StepPage {...page} imageSize="largeImage">
      {!step?.image && <View style={{ height: mediaQueryValues().largeImage }} />}
      <Band />
      <OptionChooseContainer {...choice} containerStyle={centred} />
    </StepPage>
  );
};

/** Read a question and pick the picture that answers it. */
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

/** Watch a video and answer its questions. */
export const ComprehensionVideo = () => {
  const { currentActivity: slide } = useActivityContext();
  const { step, page, opacity, choice } = useQuestion({ isTranslated: true, turnMs: TURN_MS });
  return (
    <StepPage {...page} image={undefined}>
      <View style={maxWidthBox}>
        <VimeoPlayer src={slide.url} ratio={VIDEO_RATIO_16_9} />
      </View>
      <Band>
        <Animated.View style={{ opacity }}>
          <BandTitle>{trueBeginnerStr(step, 'text', slide.trueBeginner)}</BandTitle>
        </Animated.View>
      </Band>
      <OptionChooseContainer {...choice} containerStyle={centred} />
    </StepPage>
  );
};
