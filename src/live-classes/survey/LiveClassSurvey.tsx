import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { log, showAlert } from '@talkvane/platform';
import { space } from '@talkvane/themes';
import { useSingleFlight } from '@talkvane/utils';
import { ReferralBanner, useReferralProgram } from '../../referral';
import {
  ActionButton,
  Heading,
  LoadingScreen,
  ThemedContainer,
  ThemedText,
  Typography,
  useCardLayout,
} from '../../ui';
import { useNotificationContext } from '../../notifications/NotificationProvider';
import { useOfflineQueue } from '../../offline-queue/useOfflineQueue';
import { LiveClassSurveyQuestion } from './LiveClassSurveyQuestion';
import { buildAnswersPayload, checkIfHappy, isAnswered } from './survey';
import { useLiveClassSurveyApi, type LiveClassSurveyDetails } from './useLiveClassSurveyApi';
import { useLiveClassSurveyQuestionsContext } from './LiveClassSurveyQuestionsProvider';

const LiveClassSurveyHeader = ({ survey }: { survey: LiveClassSurveyDetails }) => {
  const { t } = useTranslation();
  const line = (name: string, value?: string) =>
    !!value && <ThemedText style={Typography.subtitle}>{`${t(name)}: ${value}`}</ThemedText>;
  return (
    <View>
      <Heading level="title" style={Typography.title}>
        {t('survey.title')}
      </Heading>
      {line('survey.details.Class', survey.className)}
      {line('survey.details.Format', survey.format)}
      {line('survey.details.Teacher', survey.teacherName)}
    </View>
  );
};

type ButtonProps = { sendSurvey: () => void; savingSurvey: boolean };

const LiveClassSurveyButton = ({ sendSurvey, savingSurvey }: ButtonProps) => {
  const { t } = useTranslation();
  const { state } = useLiveClassSurveyQuestionsContext();
  return (
    <ActionButton
      title={t('survey.SUBMIT')}
      disabled={!isAnswered(state)}
      loading={savingSurvey}
      onPress={sendSurvey}
    />
  );
};

const Invitation = () => {
  const { localizedBonusAmount, isLoadingBonus } = useReferralProgram();
  return (
    <ReferralBanner
      isLoading={isLoadingBonus}
      referralBonusAmount={localizedBonusAmount}
      style={styles.referral}
    />
  );
};

type Props = { liveSessionId?: number; notificationId: number; close: () => void };

export const LiveClassSurvey = ({ liveSessionId, notificationId, close }: Props) => {
  const { t } = useTranslation();
  const { survey, fetchSurvey, questions, fetchQuestions, saveSurvey } = useLiveClassSurveyApi();
  const { send } = useOfflineQueue();
  const { markAsDeleted } = useNotificationContext();
  const { startQuestions, experience, shareMore, reasons } = useLiveClassSurveyQuestionsContext();
  const { background, card } = useCardLayout();
  const [isThanking, setIsThanking] = useState(false);

  useEffect(() => {
    if (!liveSessionId) return;
    void fetchSurvey(liveSessionId);
    void fetchQuestions();
  }, [liveSessionId, fetchSurvey, fetchQuestions]);

  const start = useEffectEvent(startQuestions);
  useEffect(() => {
    if (survey.data && questions.data) start(questions.data);
  }, [survey.data, questions.data]);

  const hasFailed = !survey.loading && !questions.loading && (!!survey.error || !!questions.error);
  const closeWithError = useEffectEvent(() => {
    showAlert(t('survey.errorMessage'));
    close();
  });
  useEffect(() => {
    if (hasFailed) closeWithError();
  }, [hasFailed]);

  const [sendSurvey, isSaving] = useSingleFlight(async () => {
    const answers = buildAnswersPayload(experience.data, shareMore.data, reasons.data);
    try {
      await saveSurvey(liveSessionId!, answers);
    } catch (error) {
      log.debug('The survey could not be saved', error);
      showAlert(t('mobile.errors.liveClassSurvey'));
      return;
    }
    // Deletes the notification, because the student could otherwise answer the survey again.
    void send({ type: 'Deletion', id: notificationId });
    markAsDeleted(notificationId);
    if (checkIfHappy(experience.data, answers)) setIsThanking(true);
    else close();
  });

  if (!survey.data || !questions.data) return <LoadingScreen />;
  return (
    <ThemedContainer safeArea style={background}>
      <ScrollView contentContainerStyle={[card, styles.content]}>
        {isThanking && (
          <Heading level="title" style={Typography.title}>
            {t('mobile.feedback.thankYou')}
          </Heading>
        )}
        <LiveClassSurveyHeader survey={survey.data} />
        {isThanking ? (
          <Invitation />
        ) : (
          <>
            <LiveClassSurveyQuestion
              question={experience.data}
              onPress={experience.setExperienceAnswer}
            />
            <LiveClassSurveyQuestion question={shareMore.data} onPress={shareMore.setMoreAnswer} />
            <LiveClassSurveyQuestion question={reasons.data} onPress={reasons.setReasonAnswer} />
          </>
        )}
      </ScrollView>
      {!isThanking && <LiveClassSurveyButton sendSurvey={sendSurvey} savingSurvey={isSaving} />}
    </ThemedContainer>
  );
};

const styles = StyleSheet.create({
  content: { padding: space.m },
  referral: { marginTop: 48 },
});
