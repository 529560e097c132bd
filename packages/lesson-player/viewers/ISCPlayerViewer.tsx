import { StyleSheet, View } from 'react-native';
import { SlideIndicator } from '../navigation/SlideIndicator';
import { ProgressBarHeader } from '../progress/ProgressBarHeader';
import { useActivityContext } from '../state';
import { CurrentActivity } from './CurrentActivity';

/** The compact viewer: progress above the activity, no way on but the activity's own. */
export const ISCPlayerViewer = () => {
  const { totalActivitiesCompleted, totalSlides } = useActivityContext();
  return (
    <View style={styles.viewer}>
      <ProgressBarHeader style={styles.header}>
        <SlideIndicator
          current={Math.min(totalActivitiesCompleted, totalSlides)}
          total={totalSlides}
        />
      </ProgressBarHeader>
      <CurrentActivity />
    </View>
  );
};

const styles = StyleSheet.create({
  viewer: { flex: 1 },
  header: { alignItems: 'center', justifyContent: 'flex-end' },
});
