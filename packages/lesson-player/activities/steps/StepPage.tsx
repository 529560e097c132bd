import { useEffect, useRef, type ReactNode, type RefObject } from 'react';
import {
  KeyboardAvoidingView,
  Platform,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { ImageRetry } from '@talkvane/components';
import { Instruction, maxWidthBox, mediaQueryValues, ThemedView, useScroll } from '../../atoms';
import { trueBeginnerStr } from '../../choices';
import { useActivityContext } from '../../state';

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
  children,
}: {
  view?: RefObject<ScrollView | null>;
  image?: string;
  imageSize?: 'smallImage' | 'largeImage' | 'extraLargeImage';
  footer?: ReactNode;
  children?: ReactNode;
}) => {
  const { currentActivity: slide } = useActivityContext();
  // In a low window the picture leaves room for what is asked below it.
  const highest = useWindowDimensions().height * 0.32;
  return (
    <KeyboardAvoidingView
      // On iPhones the scroll view makes room by itself.
      enabled={Platform.OS === 'android'}
      behavior="padding"
      keyboardVerticalOffset={100}
      style={styles.page}
    >
      <ScrollView
        ref={view}
        style={styles.page}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
      >
        <Instruction text={trueBeginnerStr(slide, 'instructions', slide.trueBeginner)} />
        {!!image && (
          <ThemedView type="primaryLight">
            <ImageRetry
              key={image}
              source={{ uri: image }}
              // Cut off, a picture could lose what the student is asked about.
              resizeMode="contain"
              style={[maxWidthBox, { height: Math.min(mediaQueryValues()[imageSize], highest) }]}
            />
          </ThemedView>
        )}
        {children}
      </ScrollView>
      {footer}
    </KeyboardAvoidingView>
  );
};

/** What the student is asked or told, on the brand's colour from edge to edge. */
export const Band = ({ children }: { children?: ReactNode }) => (
  <ThemedView style={styles.band}>
    <View style={maxWidthBox}>{children}</View>
  </ThemedView>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, paddingBottom: 20 },
  band: { paddingHorizontal: 15, paddingVertical: 12, minHeight: 24 },
});
