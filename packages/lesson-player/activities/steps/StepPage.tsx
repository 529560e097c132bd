import {
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
  type PropsWithChildren,
  type ReactNode,
  type RefObject,
} from 'react';
import {
  Animated,
  Easing,
  KeyboardAvoidingView,
  Platform,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { FailedState, ImageRetry } from '@talkvane/components';
import { isWebPlatform, useMotion } from '@talkvane/themes';
import {
  Instruction,
  maxWidthBox,
  mediaQueryValues,
  StageLight,
  ThemedView,
  useScroll,
} from '../../atoms';
import { CheckButton, CheckPlace, trueBeginnerStr } from '../../choices';
import { useIsLandscape } from '../../frame';
import { usePicture } from '../../content/pictures';
import { useColors } from '../../provider';
import { useActivityContext } from '../../state';
import { PictureGround } from './PictureGround';

/** How far within the band, as within a card, words begin: below those of the instruction. */
export const TEXT_INSET = 16;

/** The room for the bar with the way on and a line there, and for what a lesson says to an answer. */
const FOOTER_ROOM = 134;
const FEEDBACK_ROOM = 26;

const PATIENCE_MS = 800;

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

/** The last picture stays until the next one has come over it, so that its place is never empty. */
const Picture = ({ image, onLost }: { image: string; onLost: () => void }) => {
  const [shown, setShown] = useState(image);
  const isLate = shown !== image;
  const { enter } = useMotion();
  const { width } = useWindowDimensions();
  const room = useIsLandscape() ? width / 2 : width;
  /** How much of its way the next one still has before it. */
  const [ahead] = useState(() => new Animated.Value(1));
  useLayoutEffect(() => ahead.setValue(1), [image, ahead]);
  const arrive = () =>
    Animated.timing(ahead, {
      toValue: 0,
      duration: enter,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: !isWebPlatform,
    }).start(({ finished }) => finished && setShown(image));
  useEffect(() => {
    if (!isLate) return;
    // One that doesn't come leaves no wrong picture beside the question.
    const timer = setTimeout(() => setShown(image), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [isLate, image]);
  return (isLate ? [shown, image] : [image]).map((uri) => (
    <Animated.View
      key={uri}
      style={[
        StyleSheet.absoluteFill,
        uri !== shown && { transform: [{ translateX: Animated.multiply(ahead, room) }] },
      ]}
    >
      <PictureGround image={uri} />
      <ImageRetry
        source={{ uri }}
        onLoad={uri === shown ? undefined : arrive}
        onLost={uri === image ? onLost : undefined}
        // Cut off, a picture could lose what the student is asked about.
        resizeMode="contain"
        style={[maxWidthBox, styles.page]}
      />
    </Animated.View>
  ));
};

/** What a page shows beside the question on wide windows, and above it on others. */
const Media = ({
  image,
  style,
  children,
}: PropsWithChildren<{ image?: string; style: ViewStyle }>) => {
  const { isLost, lose, tryAgain } = usePicture(image);
  if (!image) return <View style={[maxWidthBox, styles.film, style]}>{children}</View>;
  return (
    <ThemedView
      type="primaryLight"
      style={[styles.picture, style, isLost && [styles.lost, { minHeight: style.maxHeight }]]}
    >
      {isLost ? <FailedState onRetry={tryAgain} /> : <Picture image={image} onLost={lose} />}
    </ThemedView>
  );
};

/** The page of an activity that goes step by step: what to do, a picture, the rest, the way on. */
export const StepPage = ({
  view,
  instruction,
  image,
  imageSize = 'smallImage',
  film,
  footer,
  hasSteadyFooter = false,
  children,
}: {
  view?: RefObject<ScrollView | null>;
  /** What to do, where it isn't the slide's choice for beginners. */
  instruction?: string;
  image?: string;
  imageSize?: 'smallImage' | 'largeImage' | 'extraLargeImage';
  /** Stands in place of a picture. */
  film?: ReactNode;
  footer?: ReactNode;
  /** Whether there is always a way on, so that no room is kept for it. */
  hasSteadyFooter?: boolean;
  children?: ReactNode;
}) => {
  const { currentActivity: slide, currentStep: step } = useActivityContext();
  const colors = useColors();
  const window = useWindowDimensions();
  const hasMedia = !!image || !!film;
  const isBeside = useIsLandscape() && hasMedia;
  // In a low window the picture leaves room for what is asked below it, in a high one it grows.
  const pictureHeight = Math.min(mediaQueryValues()[imageSize], window.height * 0.32);
  const highest = Math.max(pictureHeight, Math.min(window.width * 0.8, window.height * 0.48));
  const [height, setHeight] = useState(0);
  const [check, setCheck] = useState<{ press: () => void }>();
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
        contentContainerStyle={[
          hasSteadyFooter ? styles.whole : [styles.content, { minHeight: height - footerRoom }],
          isBeside && styles.besideMedia,
        ]}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
      >
        <Instruction
          text={instruction ?? trueBeginnerStr(slide, 'instructions', slide.trueBeginner)}
        />
        {hasMedia && !isBeside && (
          <Media
            image={image}
            style={image ? { flexBasis: pictureHeight, maxHeight: highest } : {}}
          >
            {film}
          </Media>
        )}
        <CheckPlace value={setCheck}>{children}</CheckPlace>
      </ScrollView>
      {isBeside && (
        <Media image={image} style={{ ...styles.firstHalf, height }}>
          {film}
        </Media>
      )}
      {footer || (check && <CheckButton onPress={check.press} />)}
    </KeyboardAvoidingView>
  );
};

/**
 * What the student is asked or told, on the brand's colour from edge to edge. Without a picture above
 * it, it is the stage of the page.
 */
export const Band = ({
  isWhole = false,
  style,
  children,
}: {
  /** Whether it takes all that the page leaves free. */
  isWhole?: boolean;
  style?: ViewStyle;
  children?: ReactNode;
}) => {
  const { currentStep } = useActivityContext();
  const isStage = useIsLandscape() || !currentStep?.image;
  const minHeight = useWindowDimensions().height * 0.22;
  return (
    <ThemedView
      style={[
        styles.band,
        !!children && [
          styles.filled,
          { paddingHorizontal: mediaQueryValues().medium - TEXT_INSET },
          isStage && [styles.stage, { minHeight }],
        ],
        isWhole && [styles.stage, styles.whole],
        style,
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
  /** The question keeps to its half, the picture stays in the other while the page scrolls. */
  besideMedia: { paddingLeft: '50%' },
  firstHalf: { position: 'absolute', left: 0, top: 0, width: '50%' },
  film: { justifyContent: 'center' },
  picture: { flexGrow: 1, flexShrink: 0, overflow: 'hidden' },
  /** Words may need more room than the picture would have had. */
  lost: { flexGrow: 0, flexBasis: 'auto', maxHeight: 'auto', justifyContent: 'center' },
  stage: { justifyContent: 'center' },
  /** With nothing to say it is the line that closes the picture. */
  band: { minHeight: 6 },
  filled: { paddingVertical: 12 },
});
