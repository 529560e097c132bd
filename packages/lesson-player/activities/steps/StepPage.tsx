import { useEffect, useRef, useState, type ReactNode, type RefObject } from 'react';
import {
  KeyboardAvoidingView,
  Platform,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { ImageRetry } from '@talkvane/components';
import {
  Instruction,
  maxWidthBox,
  mediaQueryValues,
  StageLight,
  ThemedView,
  useScroll,
} from '../../atoms';
import { trueBeginnerStr } from '../../choices';
import { useColors } from '../../provider';
import { useActivityContext } from '../../state';
import { PictureGround } from './PictureGround';

/** The room for the bar with the way on, and for what the lesson says there to a right answer. */
const FOOTER_ROOM = 96;
const FEEDBACK_ROOM = 64;

/** Where the page stands: at its top for a new step, at its end once that is answered. */
export const useStepScroll = (isAnswered: boolean) => {
  const view = useRef<ScrollView>(null);
  const { scrollToTop, scrollToEnd } = useScroll(view);
  const { visit, currentStepIndex } = useActivityContext();
  useEffect(() => {
    if (isAnswered) scrollToEnd();
    else scrollToTop();
  }, [visit, currentStepIndex, isAnswered, scrollToEnd, scrollToTop]);
  return { view, scrollToEnd };
};

/** The page of an activity that goes step by step: what to do, a picture, the rest, the way on. */
export const StepPage = ({
  view,
  image,
  imageSize = 'smallImage',
  footer,
  hasSteadyFooter = false,
  children,
}: {
  view?: RefObject<ScrollView | null>;
  image?: string;
  imageSize?: 'smallImage' | 'largeImage' | 'extraLargeImage';
  footer?: ReactNode;
  /** Whether there is always a way on, so that no room is kept for it. */
  hasSteadyFooter?: boolean;
  children?: ReactNode;
}) => {
  const { currentActivity: slide, currentStep: step } = useActivityContext();
  const colors = useColors();
  const window = useWindowDimensions();
  // In a low window the picture leaves room for what is asked below it, in a high one it grows.
  const pictureHeight = Math.min(mediaQueryValues()[imageSize], window.height * 0.32);
  const highest = Math.max(pictureHeight, Math.min(window.width * 0.8, window.height * 0.48));
  const [height, setHeight] = useState(0);
  const footerRoom = FOOTER_ROOM + (step?.feedback || step?.feedbackTitle ? FEEDBACK_ROOM : 0);
  return (
    <KeyboardAvoidingView
      // On iPhones the scroll view makes room by itself.
      enabled={Platform.OS === 'android'}
      behavior="padding"
      keyboardVerticalOffset={100}
      style={styles.page}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      <ScrollView
        ref={view}
        style={[styles.page, { backgroundColor: colors.primaryLight }]}
        // The page fills the window but for the way on, so that nothing moves when that comes.
        contentContainerStyle={
          hasSteadyFooter ? styles.whole : [styles.content, { minHeight: height - footerRoom }]
        }
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
      >
        <Instruction text={trueBeginnerStr(slide, 'instructions', slide.trueBeginner)} />
        {!!image && (
          <ThemedView
            type="primaryLight"
            style={[styles.picture, { flexBasis: pictureHeight, maxHeight: highest }]}
          >
            <PictureGround image={image} />
            <ImageRetry
              key={image}
              source={{ uri: image }}
              // Cut off, a picture could lose what the student is asked about.
              resizeMode="contain"
              style={[maxWidthBox, styles.page]}
            />
          </ThemedView>
        )}
        {children}
      </ScrollView>
      {footer}
    </KeyboardAvoidingView>
  );
};

/**
 * What the student is asked or told, on the brand's colour from edge to edge. Without a picture above
 * it, it is the stage of the page.
 */
export const Band = ({
  isWhole = false,
  children,
}: {
  /** Whether it takes all that the page leaves free. */
  isWhole?: boolean;
  children?: ReactNode;
}) => {
  const { currentStep } = useActivityContext();
  const isStage = !!children && !currentStep?.image;
  const minHeight = useWindowDimensions().height * 0.22;
  return (
    <ThemedView
      style={[
        styles.band,
        isStage && [styles.stage, { minHeight }],
        isWhole && [styles.stage, styles.whole],
      ]}
    >
      {isWhole && <StageLight />}
      <View style={maxWidthBox}>{children}</View>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingBottom: 20 },
  whole: { flexGrow: 1 },
  picture: { flexGrow: 1, flexShrink: 0, overflow: 'hidden' },
  stage: { justifyContent: 'center' },
  band: { paddingHorizontal: 15, paddingVertical: 12, minHeight: 24 },
});
