import { useQuery } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { TeacherFeedbackHeader } from '@talkvane/components';
import { space } from '@talkvane/themes';
import { BodyText, Colors, FailedState, Heading, ThemedContainer, useCardLayout } from '../../ui';
import { PrivateClassBubble, PrivateClassNextLessonBubble } from '../../progress/feedback/bubbles';
import { useTeacherFeedbackApi } from '../../progress/feedback/useTeacherFeedbackApi';
import type { NotificationScreenProps } from './screen-props';

export const TeacherFeedbackNotificationScreen = ({
  notification: { title, feedbackResponseId },
}: Pick<NotificationScreenProps, 'notification'>) => {
  const { t } = useTranslation();
  const { getLiveClassFeedbackWithGroupedCriteria } = useTeacherFeedbackApi();
  const { background, card } = useCardLayout();
  const { data, isLoading, isLoadingError, refetch } = useQuery({
    queryKey: ['liveclassfeedbacks', feedbackResponseId],
    queryFn: () => getLiveClassFeedbackWithGroupedCriteria(feedbackResponseId!),
    enabled: !!feedbackResponseId,
  });
  return (
    <ThemedContainer safeArea style={background}>
      <ScrollView contentContainerStyle={card}>
        <TeacherFeedbackHeader>
          <Heading level="row">{title}</Heading>
          <Heading level="small" bold>
            {t('pageLinks.teacherFeedback')}
          </Heading>
        </TeacherFeedbackHeader>
        <View style={styles.content}>
          {isLoading && <ActivityIndicator color={Colors.primary} style={styles.waiting} />}
          {isLoadingError && <FailedState onRetry={refetch} />}
          {!!data?.teacherFeedback && <BodyText>{data.teacherFeedback}</BodyText>}
          {data?.liveClassGroupedCriteriaList?.map((group) => (
            <PrivateClassBubble key={group.category} criteriaGroup={group} />
          ))}
          {!!data?.nextLessonName && (
            <PrivateClassNextLessonBubble nextLessonName={data.nextLessonName} />
          )}
        </View>
      </ScrollView>
    </ThemedContainer>
  );
};

const styles = StyleSheet.create({
  content: {
    gap: space.m,
    padding: space.m,
    paddingBottom: space.xl,
  },
  waiting: { alignSelf: 'flex-start' },
});
