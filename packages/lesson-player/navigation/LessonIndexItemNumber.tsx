import { StyleSheet, View } from 'react-native';
import { Icon, ThemedText2 } from '../pieces';
import { useColors } from '../provider';
import { LessonSlideStatus } from './status';

/** The slide's number, or a check mark once the slide is complete. */
export const LessonIndexItemNumber = ({
  number,
  status = LessonSlideStatus.LOCKED,
  isCurrent = false,
}: {
  number: number;
  status?: LessonSlideStatus;
  isCurrent?: boolean;
}) => {
  const colors = useColors();
  const isDone = status === LessonSlideStatus.COMPLETED;
  const size = isDone ? 24 : 32;
  const idle = isDone ? colors.silverGray : colors.grayLight;
  return (
    <View
      style={[
        styles.circle,
        { width: size, height: size, backgroundColor: isCurrent ? colors.primary : idle },
      ]}
    >
      {isDone ? (
        <Icon name="check" type="solid" size={12} color={colors.background} />
      ) : (
        <ThemedText2 type={isCurrent ? 'background' : 'silverGray'} fontWeightStyle="bold">
          {number}
        </ThemedText2>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  circle: { borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
});
