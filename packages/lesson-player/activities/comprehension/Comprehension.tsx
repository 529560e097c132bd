import { Animated, StyleSheet, View } from 'react-native';
import { VimeoPlayer } from '@talkvane/components';
import { Card, CollapsableText, mediaQueryValues, Title, TranslatableText } from '../../atoms';
import { OptionChooseContainer, trueBeginnerStr } from '../../choices';
import { useActivityContext } from '../../state';
import { Band, StepPage, TEXT_INSET } from '../steps';
import { VIDEO_RATIO_16_9 } from '../types';
import { useComprehension } from './useComprehension';

/** Read a text and answer its questions. */
export const ComprehensionChoose = () => {
  const { currentActivity: slide } = useActivityContext();
  const { step, page, opacity, choice } = useComprehension({ verdictMs: 500, fades: true });
  return (
    <StepPage {...page}>
      <Band>
        <Card containerStyle={styles.text}>
          <TranslatableText translation={slide.textTranslation} isHtml>
            {slide.text}
          </TranslatableText>
        </Card>
        <Animated.View style={{ opacity }}>
          <Title style={styles.question}>{step?.text}</Title>
        </Animated.View>
      </Band>
      <OptionChooseContainer {...choice} />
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
      <OptionChooseContainer {...choice} />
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
        <Title style={styles.question}>{step?.text}</Title>
        {!!step?.audio && (
          <CollapsableText
            text={step.text}
            translationText={step.textTranslation}
            showHideBottom={false}
          />
        )}
      </Band>
      <OptionChooseContainer {...choice} isImage containerStyle={styles.pictures} />
    </StepPage>
  );
};

/** Watch a video and answer its questions. */
export const ComprehensionVideo = () => {
  const { trueBeginner: isTrueBeginner, url } = useActivityContext().currentActivity;
  const { step, page, opacity, choice } = useComprehension({ isTrueBeginner, fades: true });
  return (
    <StepPage {...page} image={undefined} film={<VimeoPlayer src={url} ratio={VIDEO_RATIO_16_9} />}>
      <Band>
        <Animated.View style={{ opacity }}>
          <Title style={styles.question}>{trueBeginnerStr(step, 'text', isTrueBeginner)}</Title>
        </Animated.View>
      </Band>
      <OptionChooseContainer {...choice} />
    </StepPage>
  );
};

const styles = StyleSheet.create({
  text: { marginTop: 8 },
  question: { paddingHorizontal: TEXT_INSET, paddingVertical: 12 },
  pictures: { paddingTop: 16 },
});
