import { Avatar } from '@talkvane/components';
import { secondaryFontFamily } from '@talkvane/themes';
import { format } from 'date-fns';
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import type { FeedbackRequest } from '../../notifications/feedback/useTeacherFeedbackApi';
import { Colors, ThemedText } from '../../ui';
import { feedbackRequestTypeTranslationKey } from './request-types';

type Props = { item: FeedbackRequest; goToFeedback: (item: FeedbackRequest) => void };

export const FeedbackItem = memo(function FeedbackItem({ item, goToFeedback }: Props) {
  const { t } = useTranslation();
  const { requestType, response } = item;
  const key = feedbackRequestTypeTranslationKey[requestType];
  return (
    <Pressable accessibilityRole="button" onPress={() => goToFeedback(item)} style={styles.row}>
      <Avatar size={40} loading={false} />
      <View style={styles.column}>
        <View style={styles.line}>
          <ThemedText numberOfLines={1} style={styles.title}>
            {key ? t(key) : requestType}
          </ThemedText>
          {response?.date && (
            <ThemedText type="onBackgroundGrayedOut" style={styles.date}>
              {format(response.date, 'MM/dd/yyyy')}
            </ThemedText>
          )}
        </View>
        {!!response?.text && (
          <ThemedText numberOfLines={2} style={styles.text}>
            {response.text}
          </ThemedText>
        )}
      </View>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    padding: 10,
    borderBottomWidth: 1,
    borderColor: Colors.separatorOnBackground,
  },
  column: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { ...secondaryFontFamily.bold, flex: 1, fontSize: 16, lineHeight: 22 },
  date: { fontSize: 13 },
  text: { fontSize: 14, lineHeight: 20 },
});
