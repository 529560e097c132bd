import { useState } from 'react';
import { Animated, Easing, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { TapGuard, useShortcut } from '@talkvane/components';
import { useAnimatedTo, useReducedMotion } from '@talkvane/themes';
import { useColors } from '../provider';
import { ActivityFooter } from './ActivityFooter';
import { Button } from './Button';
import { Feedback } from './Feedback';

type ContinueButtonProps = {
  onPress: () => void;
  /**
   * Whether the student has just checked an answer. If so, the button ignores the second tap of a double tap on
   * Check.
   */
  hasVerdict?: boolean;
  /** Whether the answer was right. Determines the button's color, and whether `feedback` is shown. */
  isCorrect?: boolean;
  action?: string;
  feedbackTitle?: string;
  feedback?: string;
  successColor?: string;
  errorColor?: string;
  /** The style of the bar around the button. */
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  hasSafeArea?: boolean;
  animated?: boolean;
  animationDuration?: number;
};

const slowingDown = Easing.out(Easing.cubic);

/** The test id by which `useSlideFocus` finds the button. */
export const CONTINUE_BUTTON_ID = 'way-on';

/** The button that opens the next step or slide. Slides up from the bottom when it first appears. */
export const ContinueButton = ({
  onPress,
  hasVerdict = true,
  isCorrect = true,
  action = 'Next',
  feedbackTitle,
  feedback,
  successColor,
  errorColor,
  containerStyle,
  textStyle,
  hasSafeArea = true,
  animated = true,
  animationDuration = 350,
}: ContinueButtonProps) => {
  const colors = useColors();
  const [height, setHeight] = useState(0);
  const prefersReducedMotion = useReducedMotion();
  const from = animated && !prefersReducedMotion ? 0 : 1;
  const rise = useAnimatedTo(1, { from, duration: animationDuration, easing: slowingDown });
  useShortcut('Enter', onPress);

  return (
    <Animated.View
      testID={CONTINUE_BUTTON_ID}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={{
        opacity: rise.interpolate({ inputRange: [0, 0.5, 1], outputRange: [0, 0, 1] }),
        transform: [
          { translateY: rise.interpolate({ inputRange: [0, 1], outputRange: [height, 0] }) },
        ],
      }}
    >
      <ActivityFooter style={containerStyle} safeArea={hasSafeArea}>
        {isCorrect && <Feedback title={feedbackTitle} message={feedback} />}
        <ActivityFooter.ButtonContainer>
          <TapGuard resetKey={hasVerdict}>
            <Button
              onPress={onPress}
              textStyle={textStyle}
              backgroundColor={
                isCorrect ? (successColor ?? colors.success) : (errorColor ?? colors.error)
              }
            >
              {action}
            </Button>
          </TapGuard>
        </ActivityFooter.ButtonContainer>
      </ActivityFooter>
    </Animated.View>
  );
};
