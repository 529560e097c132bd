import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { log, showAlert } from '@talkvane/platform';
import { space, useStyledTheme } from '@talkvane/themes';
import { useOnce } from '@talkvane/utils';
import { ReferralBanner, useReferralProgram } from '../../referral';
import { BodyText, FormButton, FormPage, Heading, LatePage } from '../../ui';
import { useNotificationContext } from '../../notifications/NotificationProvider';
import { useNotificationApi } from '../../notifications/useNotificationApi';
import { LiveClassSurveyQuestion } from './LiveClassSurveyQuestion';
import { buildAnswersPayload, isAnswered } from './survey';
import { useLiveClassSurveyApi, type LiveClassSurveyDetails } from './useLiveClassSurveyApi';
import { useLiveClassSurveyQuestionsContext } from './useLiveClassSurveyQuestions';

const picture: ImageSourcePropType = require('../../assets/images/forms/survey.png');

const LiveClassSurveyHeader = ({ survey }: { survey: LiveClassSurveyDetails }) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const line = (name: string, value: string) => (
    <BodyText color={color.dark3}>{`${t(name)}: ${value}`}</BodyText>
  );
  return (
    <View>
      <Heading level="title" style={styles.title}>
        {t('survey.title')}
      </Heading>
      {line('survey.details.Class', survey.className)}
      {line('survey.details.Format', survey.format)}
      {line('survey.details.Teacher', survey.teacherName)}
    </View>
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
  const { setDeleteFlag } = useNotificationApi();
  const { markAsDeleted } = useNotificationContext();
  const { state, startQuestions, experience, shareMore, reasons } =
    useLiveClassSurveyQuestionsContext();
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
  const giveUp = useEffectEvent(() => {
    showAlert(t('survey.errorMessage'));
    close();
  });
  useEffect(() => {
    if (hasFailed) giveUp();
  }, [hasFailed]);

  const [sendSurvey, isSaving] = useOnce(async () => {
    const answers = buildAnswersPayload(experience.data, shareMore.data, reasons.data);
    try {
      await saveSurvey(liveSessionId!, answers);
    } catch (error) {
      log.debug('The survey could not be saved', error);
      showAlert(t('mobile.errors.liveClassSurvey'));
      return;
    }
    // Should that fail, the notification is back with the next list.
    setDeleteFlag(notificationId).catch(() => undefined);
    markAsDeleted(notificationId);
    const happy = experience.data?.options.find(({ questionOption }) => questionOption === 'happy');
    if (happy && happy.id === answers[0]?.profileQuestionOptionId) setIsThanking(true);
    else close();
  });

  if (!survey.data || !questions.data) return <LatePage />;
  return (
    <FormPage picture={picture}>
      {isThanking && (
        <Heading level="title" style={styles.thanks}>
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
          <View style={styles.air} />
          <FormButton
            title={t('survey.SUBMIT')}
            disabled={!isAnswered(state)}
            loading={isSaving}
            onPress={sendSurvey}
          />
        </>
      )}
    </FormPage>
  );
};

const styles = StyleSheet.create({
  title: { marginBottom: space.s },
  thanks: { marginBottom: space.l },
  referral: { marginTop: 48 },
  air: { height: space.m },
});
