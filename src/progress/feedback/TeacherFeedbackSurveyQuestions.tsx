import { useQuery } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { SurveyAnswer } from '../../live-classes/survey/survey';
import { ActionButton, BodyText, Checkbox, FailedState } from '../../ui';
import { AnswerBubble } from './bubbles';
import { useTeacherFeedbackApi } from './useTeacherFeedbackApi';
import { readQuestions, toggleAnswer } from './survey-answers';

type Props = {
  submitSurvey: (answers: SurveyAnswer[]) => void;
  isLoading: boolean;
  /** Ids of the selected options, in the order of selection. */
  chosen: number[];
  onChoose: (chosen: number[]) => void;
};

/** Asks the student why a teacher's feedback didn't help. Renders nothing until the questions have loaded. */
export const TeacherFeedbackSurveyQuestions = ({
  submitSurvey,
  isLoading,
  chosen,
  onChoose,
}: Props) => {
  const { t } = useTranslation();
  const { getSurveyQuestions } = useTeacherFeedbackApi();
  const { data, isLoadingError, refetch } = useQuery({
    queryKey: ['teacher-feedback-survey'],
    queryFn: async () => readQuestions(await getSurveyQuestions()) ?? null,
  });
  // Offers a retry, because a negative rating can't be sent without the questions.
  if (isLoadingError || data === null) return <FailedState onRetry={refetch} />;
  if (!data) return null;

  const { hidden, question } = data;
  const submit = () =>
    submitSurvey([
      hidden,
      ...chosen.map((id) => ({ profileQuestionId: question.id, profileQuestionOptionId: id })),
    ]);
  return (
    <AnswerBubble style={styles.bubble}>
      <BodyText size="small" bold>
        {question.question}
      </BodyText>
      {question.options.map(({ id, questionOption }) => (
        <Checkbox
          key={id}
          name={questionOption}
          status={chosen.includes(id) ? 'checked' : 'unchecked'}
          onPress={() => onChoose(toggleAnswer(chosen, id))}
        />
      ))}
      <ActionButton
        title={t('survey.SUBMIT')}
        loading={isLoading}
        disabled={isLoading}
        onPress={submit}
        containerStyle={styles.end}
      />
    </AnswerBubble>
  );
};

const styles = StyleSheet.create({
  bubble: { alignSelf: 'stretch' },
  end: { paddingHorizontal: 0, marginBottom: 0 },
});
