import { mouse } from '@talkvane/themes';
import { format } from 'date-fns';
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import type { FeedbackRequest } from '../../notifications/feedback/useTeacherFeedbackApi';
import { AvatarIcon } from '../../profile/avatar/AvatarIcon';
import { BodyText, Colors, FontAwesomeProLight } from '../../ui';
import { feedbackRequestTypeTranslationKey } from './request-types';

type Props = { item: FeedbackRequest; goToFeedback: (item: FeedbackRequest) => void };

export const FeedbackItem = memo(function FeedbackItem({ item, goToFeedback }: Props) {
  const { t } = useTranslation();
  const { requestType, response } = item;
  const key = feedbackRequestTypeTranslationKey[requestType];
  return (
    <Pressable
      {...mouse.row}
      accessibilityRole="button"
      onPress={() => goToFeedback(item)}
      style={styles.row}
    >
      {response ? (
        <AvatarIcon personId={response.teacherId} size={40} />
      ) : (
        <View style={styles.nobody}>
          <FontAwesomeProLight name="clock" size={20} color={Colors.onBackgroundGrayedOut} />
        </View>
      )}
      <View style={styles.column}>
        <View style={styles.line}>
          <BodyText size="row" style={styles.title}>
            {key ? t(key) : requestType}
          </BodyText>
          {response?.date && (
            <BodyText size="small" color={Colors.onBackgroundGrayedOut}>
              {format(response.date, 'MM/dd/yyyy')}
            </BodyText>
          )}
        </View>
        {!!response?.text && (
          <BodyText size="small" numberOfLines={2}>
            {response.text}
          </BodyText>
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
  nobody: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  column: { flex: 1 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10 },
  title: { flexGrow: 1, flexShrink: 1 },
});
