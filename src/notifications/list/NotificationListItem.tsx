import { format } from 'date-fns';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { space, mouse, useDimension } from '@talkvane/themes';
import { BodyText, Colors } from '../../ui';

type Props = {
  title: string;
  description?: string;
  date?: Date;
  read: boolean;
  onPress: () => void;
};

export const UnreadIndicator = () => {
  const { t } = useTranslation();
  return <View style={styles.dot} role="img" aria-label={t('vtapp.notifications.unread')} />;
};

export const NotificationListItem = ({ title, description, date, read, onPress }: Props) => {
  const { isLargeScreen } = useDimension();
  return (
    <Pressable
      {...mouse.row}
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [
        styles.row,
        !read && !isLargeScreen && styles.unread,
        pressed && styles.pressed,
      ]}
    >
      <View style={styles.mark}>{!read && <UnreadIndicator />}</View>
      <View style={styles.column}>
        <View style={styles.line}>
          <BodyText size="small" bold={!read} style={styles.title}>
            {title}
          </BodyText>
          {date && (
            <BodyText size="caption" color={Colors.onBackgroundAltSecondary}>
              {format(date, 'MM/dd/yyyy')}
            </BodyText>
          )}
        </View>
        {!!description && (
          <BodyText
            size="small"
            color={Colors.onBackgroundAltSecondary}
            numberOfLines={1}
            ellipsizeMode="tail"
          >
            {description}
          </BodyText>
        )}
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    minHeight: 64,
    paddingVertical: space.s,
    paddingHorizontal: space.m,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.borderColor,
  },
  // In wide windows it would be the ground around the list.
  unread: { backgroundColor: Colors.primaryLight },
  pressed: { backgroundColor: Colors.surface },
  // Its words stay where they are once it was read.
  mark: { width: 10 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: Colors.primary },
  column: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'baseline', gap: space.s },
  title: { flex: 1 },
});
