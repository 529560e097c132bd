import { useQuery } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, ScrollView, StyleSheet } from 'react-native';
import { space, pageColumn } from '@talkvane/themes';
import { BodyText, Colors, Heading, ThemedContainer } from '../../ui';
import type { NotificationScreenProps } from '../detail/screen-props';
import { PrivateClassBubble, PrivateClassNextLessonBubble } from './bubbles';
import { useTeacherFeedbackApi } from './useTeacherFeedbackApi';

/** What a teacher wrote about a class. */
export const TeacherFeedbackNotificationScreen = ({
  notification: { title, feedbackResponseId },
}: Pick<NotificationScreenProps, 'notification'>) => {
  const { t } = useTranslation();
  const { getLiveClassFeedbackWithGroupedCriteria } = useTeacherFeedbackApi();
  const { data, isLoading } = useQuery({
    queryKey: ['liveclassfeedbacks', feedbackResponseId],
    queryFn: () => getLiveClassFeedbackWithGroupedCriteria(feedbackResponseId!),
    enabled: !!feedbackResponseId,
  });
  return (
    <ThemedContainer safeArea>
      <ScrollView contentContainerStyle={styles.content}>
        <BodyText size="row">{title}</BodyText>
        <Heading level="small" bold>
          {t('pageLinks.teacherFeedback')}
        </Heading>
        {isLoading && <ActivityIndicator color={Colors.primary} style={styles.waiting} />}
        {!!data?.teacherFeedback && <BodyText>{data.teacherFeedback}</BodyText>}
        {data?.liveClassGroupedCriteriaList?.map((group) => (
          <PrivateClassBubble key={group.category} criteriaGroup={group} />
        ))}
        {!!data?.nextLessonName && (
          <PrivateClassNextLessonBubble nextLessonName={data.nextLessonName} />
        )}
      </ScrollView>
    </ThemedContainer>
  );
};

const styles = StyleSheet.create({
  content: {
    ...pageColumn,
    gap: space.m,
    padding: space.m,
    paddingBottom: space.xl,
  },
  waiting: { alignSelf: 'flex-start' },
});
