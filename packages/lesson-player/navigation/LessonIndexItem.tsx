import { StyleSheet, TouchableHighlight, View } from 'react-native';
import { useLanguageProps } from '@talkvane/components';
import { Icon, ThemedText2 } from '../pieces';
import { useColors, type ColorName } from '../provider';
import { LessonIndexItemNumber } from './LessonIndexItemNumber';
import { LessonSlideStatus } from './status';

type ItemColors = { background: ColorName; pressed: ColorName; text: ColorName; icon: ColorName };

const colorsByStatus: Record<LessonSlideStatus, ItemColors> = {
  completed: {
    background: 'transparent',
    pressed: 'primaryLight',
    text: 'silverGray',
    icon: 'silverGray',
  },
  next: { background: 'primaryLight', pressed: 'primary', text: 'gray', icon: 'silverGray' },
  locked: {
    background: 'transparent',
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
  const itemColors = colorsByStatus[status];
  const languageProps = useLanguageProps(text);
  const isLocked = status === LessonSlideStatus.LOCKED;
  return (
    <TouchableHighlight
      {...languageProps}
      accessibilityRole="button"
      accessibilityState={{ disabled: isLocked, selected: isCurrent }}
      aria-current={isCurrent || undefined}
      disabled={isLocked}
      onPress={onPress}
      underlayColor={colors[itemColors.pressed]}
      style={{ backgroundColor: colors[itemColors.background] }}
    >
      <View style={[styles.row, { borderBottomColor: colors.grayLight }]}>
        <View style={styles.number}>
          <LessonIndexItemNumber number={index + 1} status={status} isCurrent={isCurrent} />
        </View>
        <ThemedText2
          type={isCurrent ? 'primary' : itemColors.text}
          fontWeightStyle="bold"
          style={styles.text}
        >
          {text}
        </ThemedText2>
        <Icon
          name={isLocked ? 'lock' : 'chevron-right'}
          type="solid"
          size={18}
          color={isCurrent ? colors.primary : colors[itemColors.icon]}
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
  /** A fixed width, so that the small and the large circles around the numbers are aligned. */
  number: { width: 32, alignItems: 'center' },
  text: { flex: 1 },
});
