import { createElement, useEffect, useLayoutEffect, useState } from 'react';
import { Animated, Dimensions, Easing, StyleSheet } from 'react-native';
import { glide, motion } from '@talkvane/themes';
import { useLatest } from '@talkvane/utils';
import { activityFor } from '../activities/by-type';
import { FailedActivity } from '../activities/NotImplementedActivity';
import type { ActivityProps } from '../activities/types';
import { useActivityContext } from '../state';
import { SlideBoundary } from './SlideBoundary';

const way = { duration: motion.enter, easing: Easing.out(Easing.cubic) };

/**
 * Plays the slide with the activity of its type, slides it in, and out again once it is to leave;
 * only then does the lesson move.
 */
export const LessonActivitySelector = (props: ActivityProps) => {
  const { activity, isLast } = props;
  const lesson = useActivityContext();
  const { activityVisibility, nextMovement, currentIndex } = lesson;
  /** From one screen to the left, -1, over its place, 0, to one screen to the right, 1. */
  const [position] = useState(() => new Animated.Value(1));
  const latest = useLatest({ ...lesson, isLast });

  useLayoutEffect(() => {
    position.setValue(latest.current.nextMovement === 'left' ? -1 : 1);
    glide(position, 0, way).start();
  }, [currentIndex, position, latest]);

  useEffect(() => {
    if (activityVisibility) return;
    // These know which visit they end, and come too late after a jump by the index.
    const { goPrevActivity, goNextActivity } = latest.current;
    if (nextMovement === 'left') glide(position, 1, way).start(goPrevActivity);
    else if (latest.current.isLast) goNextActivity();
    else glide(position, -1, way).start(goNextActivity);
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
