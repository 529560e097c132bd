import { animateTo } from '@talkvane/themes';
import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ContinueButton } from './ContinueButton';
import { ContinueButtonType } from './continue-button-type';

const SHIFT = 50;
const PAUSE_MS = 150;

type Props = {
  /** A new number each time a slide appears, even if it is the same slide as before. */
  visit: number;
  nextSlide: () => void;
  /** Whether the slide fades out before the next one appears. */
  isAnimated: boolean;
  buttonState: ContinueButtonType;
  buttonTitle?: string;
  children: ReactNode;
};

export const SlideAnimator = ({
  visit,
  nextSlide,
  isAnimated,
  buttonState,
  buttonTitle,
  children,
}: Props) => {
  const [opacity] = useState(() => new Animated.Value(0));
  const [offset] = useState(() => new Animated.Value(0));
  const isLeaving = useRef(false);
  /** Time at which the previous slide's fade-out ended; 0 if there was none. */
  const fadedOutAt = useRef(0);
  /**
   * The `visit` of the last slide whose fade-in has ended. A slide ignores touches while it fades in, because a
   * double tap on "Continue" could press one of its buttons.
   */
  const [visibleVisit, setVisibleVisit] = useState(visit);

  useEffect(() => {
    isLeaving.current = false;
    offset.setValue(1);
    // The pause between two slides includes the time for rendering the new one, so that slow devices don't
    // pause longer.
    const waited = fadedOutAt.current && Date.now() - fadedOutAt.current;
    fadedOutAt.current = 0;
    const entrance = Animated.sequence([
      Animated.delay(Math.max(0, PAUSE_MS - waited)),
      Animated.parallel([
        animateTo(opacity, 1, { duration: 300, easing: Easing.quad }),
        animateTo(offset, 0, { duration: 300, easing: Easing.bezier(0.24, 0.43, 0.37, 1) }),
      ]),
    ]);
    entrance.start(() => setVisibleVisit(visit));
    return () => entrance.stop();
  }, [visit, opacity, offset]);

  const leave = () => {
    if (!isAnimated) return nextSlide();
    if (isLeaving.current) return;
    isLeaving.current = true;
    animateTo(opacity, 0, { duration: 250 }).start(() => {
      fadedOutAt.current = Date.now();
      nextSlide();
    });
  };

  const isSimple = buttonState === ContinueButtonType.SIMPLE;
  const translateX = offset.interpolate({ inputRange: [0, 1], outputRange: [0, SHIFT] });
  return (
    <Animated.View
      style={[
        styles.area,
        { opacity, transform: [{ translateX }] },
        visibleVisit !== visit && styles.fadingIn,
      ]}
    >
      {/* A `ContinueButton` in simple mode has the bottom inset, so the slide doesn't need it. */}
      <SafeAreaView
        edges={isSimple ? ['left', 'right'] : ['bottom', 'left', 'right']}
        style={styles.area}
      >
        {children}
      </SafeAreaView>
      <ContinueButton
        // Remounts the button for each slide. Otherwise, the keyboard focus would stay on it instead of
        // moving to the new slide.
        key={visit}
        simpleMode={isSimple}
        isVisible={buttonState !== ContinueButtonType.NONE}
        onPress={leave}
        title={buttonTitle}
      />
    </Animated.View>
  );
};

const styles = StyleSheet.create({ area: { flex: 1 }, fadingIn: { pointerEvents: 'none' } });
