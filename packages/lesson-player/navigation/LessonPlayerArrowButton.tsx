import { Pressable, StyleSheet } from 'react-native';
import { useTranslation } from 'react-i18next';
import { Icon } from '../pieces';
import { useColors } from '../provider';
import { useActivityContext } from '../state';

/** The button to the previous or next slide, disabled if there is none. */
export const LessonPlayerArrowButton = ({
  direction,
  onPress,
}: {
  direction: 'left' | 'right';
  onPress: () => void;
}) => {
  const { t } = useTranslation();
  const colors = useColors();
  const { currentIndex, totalSlides, totalActivitiesCompleted, activityVisibility } =
    useActivityContext();
  const isAtEnd =
    direction === 'left' ? currentIndex <= 0 : currentIndex >= totalActivitiesCompleted;
  // During a slide transition, both arrows can stay enabled, because a press can't cancel the transition.
  const disabled = activityVisibility && (isAtEnd || currentIndex >= totalSlides);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t(direction === 'left' ? 'nav.previousSlide' : 'nav.nextSlide')}
      disabled={disabled}
      style={styles.touchArea}
      onPress={onPress}
    >
      <Icon
        name={`arrow-${direction}`}
        type="solid"
        size={18}
        color={disabled ? colors.grayLight : colors.gray}
      />
    </Pressable>
  );
};

/** The touch area extends beyond the arrow without taking space from its neighbors. */
const styles = StyleSheet.create({
  touchArea: {
    paddingVertical: 20,
    marginVertical: -20,
    paddingHorizontal: 8,
    marginHorizontal: -8,
  },
});
