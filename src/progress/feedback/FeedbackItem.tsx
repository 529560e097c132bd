import { hoverEffects } from '@talkvane/themes';
import { format } from 'date-fns';
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { AvatarIcon } from '../../profile/avatar/AvatarIcon';
import { BodyText, Colors, FontAwesomeProLight } from '../../ui';
import type { FeedbackRequest } from './useTeacherFeedbackApi';
import { feedbackRequestTypeTranslationKey } from './request-types';

type Props = { item: FeedbackRequest; goToFeedback: (item: FeedbackRequest) => void };

export const FeedbackItem = memo(function FeedbackItem({ item, goToFeedback }: Props) {
  const { t } = useTranslation();
  const { requestType, response } = item;
  const { date, text } = response ?? item;
  const key = feedbackRequestTypeTranslationKey[requestType];
  return (
    <Pressable
      {...hoverEffects.row}
      accessibilityRole="button"
      onPress={() => goToFeedback(item)}
      style={styles.row}
    >
      {response ? (
        <AvatarIcon personId={response.teacherId} size={40} />
      ) : (
        <View style={styles.nobody}>
          <FontAwesomeProLight name="clock" size={20} color={Colors.primary} />
        </View>
      )}
      <View style={styles.column}>
        <View style={styles.line}>
          <BodyText size="row" numberOfLines={1} style={styles.title}>
            {key ? t(key) : requestType}
          </BodyText>
          {date && (
            <BodyText size="date" color={Colors.onBackgroundGrayedOut}>
              {format(date, 'MM/dd/yyyy')}
            </BodyText>
          )}
        </View>
        {!!text && (
          <BodyText
            size="small"
            color={response ? undefined : Colors.onBackgroundAltSecondary}
            numberOfLines={2}
          >
            {text}
          </BodyText>
        )}
        {!response && (
          <BodyText size="caption" color={Colors.primary} bold>
            {t('vtapp.feedback.waiting')}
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
  nobody: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: Colors.primaryLight,
  },
  column: { flex: 1 },
  // Moves the date to the next line if the title is long.
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10 },
  title: { flexGrow: 1, flexShrink: 1 },
});
