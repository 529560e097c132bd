import { createElement, useEffect, useLayoutEffect, useState } from 'react';
import { Animated, Dimensions, Easing, StyleSheet } from 'react-native';
import { animateTo, motion } from '@talkvane/themes';
import { useLatest } from '@talkvane/utils';
import { activityFor } from '../activities/by-type';
import { FailedActivity } from '../activities/NotImplementedActivity';
import type { ActivityProps } from '../activities/types';
import { useActivityContext } from '../state';
import { SlideBoundary } from './SlideBoundary';

const config = { duration: motion.enter, easing: Easing.out(Easing.cubic) };

/** Renders the activity for the slide's type. The next slide opens after this one has animated out. */
export const LessonActivitySelector = (props: ActivityProps) => {
  const { activity, isLast } = props;
  const lesson = useActivityContext();
  const { activityVisibility, nextMovement, currentIndex } = lesson;
  /** The slide's position: -1 is one screen to the left, 0 is in place, 1 is one screen to the right. */
  const [position] = useState(() => new Animated.Value(1));
  const latest = useLatest({ ...lesson, isLast });

  useLayoutEffect(() => {
    position.setValue(latest.current.nextMovement === 'left' ? -1 : 1);
    animateTo(position, 0, config).start();
  }, [currentIndex, position, latest]);

  useEffect(() => {
    if (activityVisibility) return;
    // If the student opens another slide during the animation, `goPrevActivity` and `goNextActivity` do
    // nothing.
    const { goPrevActivity, goNextActivity } = latest.current;
    if (nextMovement === 'left') animateTo(position, 1, config).start(goPrevActivity);
    else if (latest.current.isLast) goNextActivity();
    else animateTo(position, -1, config).start(goNextActivity);
  }, [activityVisibility, nextMovement, position, latest]);

  const { width } = Dimensions.get('screen');
  return (
    <Animated.View
      style={[
        StyleSheet.absoluteFill,
        {
          opacity: position.interpolate({ inputRange: [-1, 0, 1], outputRange: [0.5, 1, 0.5] }),
          transform: [{ translateX: Animated.multiply(position, width) }],
        },
      ]}
    >
      <SlideBoundary key={currentIndex} fallback={<FailedActivity {...props} />}>
        {createElement(activityFor(activity.type), props)}
      </SlideBoundary>
    </Animated.View>
  );
};
