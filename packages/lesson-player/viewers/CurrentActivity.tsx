import { StyleSheet, View } from 'react-native';
import { useColors } from '../provider';
import { useActivityContext } from '../state';
import { LessonActivitySelector } from './LessonActivitySelector';

/** The slide that the student is on, in the space that a viewer leaves for it. */
export const CurrentActivity = () => {
  const { currentActivity, currentIndex, totalSlides } = useActivityContext();
  const colors = useColors();
  const isLast = currentIndex >= totalSlides;
  return (
    // The table on which one slide gives way to the next.
    <View style={[styles.area, { backgroundColor: colors.primaryLight }]}>
      <LessonActivitySelector
        activity={currentActivity}
        completionButtonText={isLast ? 'Finish' : 'Next'}
        isLast={isLast}
      />
    </View>
  );
};

const styles = StyleSheet.create({ area: { flex: 1, overflow: 'hidden' } });
