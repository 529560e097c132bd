import { StyleSheet, TouchableHighlight, View } from 'react-native';
import { useSpoken } from '@talkvane/components';
import { Icon, ThemedText2 } from '../pieces';
import { useColors, type ColorName } from '../provider';
import { LessonIndexItemNumber } from './LessonIndexItemNumber';
import { LessonSlideStatus } from './status';

type Look = { ground: ColorName; pressed: ColorName; text: ColorName; icon: ColorName };

const looks: Record<LessonSlideStatus, Look> = {
  completed: {
    ground: 'transparent',
    pressed: 'primaryLight',
    text: 'silverGray',
    icon: 'silverGray',
  },
  next: { ground: 'primaryLight', pressed: 'primary', text: 'gray', icon: 'silverGray' },
  locked: {
    ground: 'transparent',
    pressed: 'transparent',
    text: 'lightSilverGray',
    icon: 'lightSilverGray',
  },
};

export const LessonIndexItem = ({
  text,
  index,
  status = LessonSlideStatus.LOCKED,
  isCurrent = false,
  onPress,
}: {
  text?: string;
  index: number;
  status?: LessonSlideStatus;
  isCurrent?: boolean;
  onPress?: () => void;
}) => {
  const colors = useColors();
  const look = looks[status];
  const spoken = useSpoken(text);
  const isLocked = status === LessonSlideStatus.LOCKED;
  return (
    <TouchableHighlight
      {...spoken}
      accessibilityRole="button"
      accessibilityState={{ disabled: isLocked, selected: isCurrent }}
      aria-current={isCurrent || undefined}
      disabled={isLocked}
      onPress={onPress}
      underlayColor={colors[look.pressed]}
      style={{ backgroundColor: colors[look.ground] }}
    >
      <View style={[styles.row, { borderBottomColor: colors.grayLight }]}>
        <View style={styles.number}>
          <LessonIndexItemNumber number={index + 1} status={status} isCurrent={isCurrent} />
        </View>
        <ThemedText2
          type={isCurrent ? 'primary' : look.text}
          fontWeightStyle="bold"
          style={styles.text}
        >
          {text}
        </ThemedText2>
        <Icon
          name={isLocked ? 'lock' : 'chevron-right'}
          type="solid"
          size={18}
          color={isCurrent ? colors.primary : colors[look.icon]}
        />
      </View>
    </TouchableHighlight>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 64,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
  },
  /** Both sizes of circle stand on one line. */
  number: { width: 32, alignItems: 'center' },
  text: { flex: 1 },
});
