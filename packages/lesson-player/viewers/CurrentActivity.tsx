import { StyleSheet, View } from 'react-native';
import { useActivityContext } from '../state';
import { LessonActivitySelector } from './LessonActivitySelector';

/** The slide that the student is on, in the space that a viewer leaves for it. */
export const CurrentActivity = () => {
  const { currentActivity, currentIndex, totalSlides } = useActivityContext();
  const isLast = currentIndex >= totalSlides;
  return (
    <View style={styles.area}>
      <LessonActivitySelector
        activity={currentActivity}
        completionButtonText={isLast ? 'Finish' : 'Next'}
        isLast={isLast}
      />
    </View>
  );
};

const styles = StyleSheet.create({ area: { flex: 1, overflow: 'hidden' } });
