import { Animated, View } from 'react-native';
import { VimeoPlayer } from '@talkvane/components';
import { CollapsableText, maxWidthBox, mediaQueryValues, TranslatableText } from '../../atoms';
import { OptionChooseContainer, trueBeginnerStr } from '../../choices';
import { useActivityContext } from '../../state';
import { centred } from '../definitions/styles';
import { Band, BandTitle, CardOnBand, StepPage } from '../steps';
import { VIDEO_RATIO_16_9 } from '../types';
import { useComprehension } from './useComprehension';

/** Read a text and answer its questions. */
export const ComprehensionChoose = () => {
  const { currentActivity: slide } = useActivityContext();
  const { step, page, opacity, choice } = useComprehension({
    verdictMs: 500,
    fades: true,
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
  const { trueBeginner: isTrueBeginner } = useActivityContext().currentActivity;
  const { step, page, choice } = useComprehension({ isTrueBeginner });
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
  const { trueBeginner: isTrueBeginner } = useActivityContext().currentActivity;
  const { step, page, choice } = useComprehension({ isTrueBeginner });
  return (
    <StepPage {...page} imageSize="largeImage">
      <Band>
        <BandTitle>{step?.text}</BandTitle>
        {!!step?.audio && (
          <CollapsableText
            text={step.text}
            translationText={step.textTranslation}
            showHideBottom={false}
          />
        )}
      </Band>
      <OptionChooseContainer {...choice} isImage />
    </StepPage>
  );
};

/** Watch a video and answer its questions. */
export const ComprehensionVideo = () => {
  const { trueBeginner: isTrueBeginner, url } = useActivityContext().currentActivity;
  const { step, page, opacity, choice } = useComprehension({ isTrueBeginner, fades: true });
  return (
    <StepPage {...page} image={undefined}>
      <View style={maxWidthBox}>
        <VimeoPlayer src={url} ratio={VIDEO_RATIO_16_9} />
      </View>
      <Band>
        <Animated.View style={{ opacity }}>
          <BandTitle>{trueBeginnerStr(step, 'text', isTrueBeginner)}</BandTitle>
        </Animated.View>
      </Band>
      <OptionChooseContainer {...choice} containerStyle={centred} />
    </StepPage>
  );
};
