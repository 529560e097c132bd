import { glide } from '@talkvane/themes';
import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ContinueButton } from './ContinueButton';
import { ContinueButtonType } from './continue-button-type';

const SHIFT = 50;
const PAUSE_MS = 150;

type Props = {
  /** Another number with each slide that comes. */
  visit: number;
  nextSlide: () => void;
  /** Whether the slide fades out before the next comes. */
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
  /** When the slide before had faded away; 0 for one that didn't. */
  const goneAt = useRef(0);
  /** The visit that takes touches: a double tap mustn't press what can't be seen yet. */
  const [arrived, setArrived] = useState(visit);

  useEffect(() => {
    isLeaving.current = false;
    offset.setValue(1);
    // A slide that takes long to build is awaited within the pause, not on top of it.
    const waited = goneAt.current && Date.now() - goneAt.current;
    goneAt.current = 0;
    const entrance = Animated.sequence([
      Animated.delay(Math.max(0, PAUSE_MS - waited)),
      Animated.parallel([
        glide(opacity, 1, { duration: 300, easing: Easing.quad }),
        glide(offset, 0, { duration: 300, easing: Easing.bezier(0.24, 0.43, 0.37, 1) }),
      ]),
    ]);
    entrance.start(() => setArrived(visit));
    return () => entrance.stop();
  }, [visit, opacity, offset]);

  const leave = () => {
    if (!isAnimated) return nextSlide();
    if (isLeaving.current) return;
    isLeaving.current = true;
    glide(opacity, 0, { duration: 250 }).start(() => {
      goneAt.current = Date.now();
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
        arrived !== visit && styles.coming,
      ]}
    >
      {/* The simple button stands below the slide and keeps clear of the bottom edge itself. */}
      <SafeAreaView
        edges={isSimple ? ['left', 'right'] : ['bottom', 'left', 'right']}
        style={styles.area}
      >
        {children}
      </SafeAreaView>
      <ContinueButton
        // The keyboard is led on from a button that has gone, not from one that only hides.
        key={visit}
        simpleMode={isSimple}
        isVisible={buttonState !== ContinueButtonType.NONE}
        onPress={leave}
        title={buttonTitle}
      />
    </Animated.View>
  );
};

const styles = StyleSheet.create({ area: { flex: 1 }, coming: { pointerEvents: 'none' } });
