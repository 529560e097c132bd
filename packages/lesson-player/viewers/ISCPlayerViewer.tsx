import { StyleSheet, View } from 'react-native';
import { mediaQueryValues } from '../pieces';
import { SlideIndicator } from '../navigation/SlideIndicator';
import { ProgressBar } from '../progress/ProgressBar';
import { ProgressBarHeader } from '../progress/ProgressBarHeader';
import { useActivityContext } from '../state';
import { ActivityIndex } from './ActivityIndex';
import { CurrentActivity } from './CurrentActivity';

/** The compact viewer: a progress bar above the activity, without buttons to the previous and next slide. */
export const ISCPlayerViewer = () => {
  const {
    slides,
    completions,
    currentIndex,
    currentSteps,
    currentTotalStepsCompleted,
    totalActivitiesCompleted,
  } = useActivityContext();
  const total = slides.length;
  return (
    <View style={styles.viewer}>
      <ProgressBarHeader style={styles.header}>
        <ProgressBar
          completions={completions.slice(0, total)}
          currentIndex={currentIndex}
          currentProgress={(currentTotalStepsCompleted / (currentSteps.length || 1)) * 100}
          isIndicatorVisible={currentIndex < total}
          containerStyle={[styles.bar, { marginRight: mediaQueryValues().small }]}
        />
        <SlideIndicator current={Math.min(totalActivitiesCompleted, total)} total={total} />
      </ProgressBarHeader>
      <View style={styles.viewer}>
        <CurrentActivity />
        <ActivityIndex />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  viewer: { flex: 1 },
  header: { alignItems: 'center' },
  bar: { flex: 1 },
});
