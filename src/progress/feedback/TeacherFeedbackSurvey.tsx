import { showErrorToast } from '@talkvane/components';
import { log } from '@talkvane/platform';
import { useSingleFlight } from '@talkvane/utils';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import type { SurveyAnswer } from '../../live-classes/survey/survey';
import { Colors, FontAwesomeProLight, FontAwesomeProSolid } from '../../ui';
import { useTeacherFeedbackApi, type FeedbackRequest } from './useTeacherFeedbackApi';
import { TeacherFeedbackSurveyRating } from './survey-answers';
import { TeacherFeedbackSurveyQuestions } from './TeacherFeedbackSurveyQuestions';

const { SAD, HAPPY } = TeacherFeedbackSurveyRating;

type ThumbProps = { isUp: boolean; isChosen: boolean; onPress: () => void };

const ThumbButton = ({ isUp, isChosen, onPress }: ThumbProps) => {
  const { t } = useTranslation();
  const Glyph = isChosen ? FontAwesomeProSolid : FontAwesomeProLight;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t(isUp ? 'vtapp.feedback.helpful' : 'vtapp.feedback.notHelpful')}
      accessibilityState={{ selected: isChosen }}
      aria-pressed={isChosen}
      hitSlop={12}
      onPress={onPress}
      style={styles.button}
    >
      <Glyph
        name={isUp ? 'thumbsUp' : 'thumbsDown'}
        size={15}
        color={isChosen ? Colors.primary : Colors.onBackground}
      />
    </Pressable>
  );
};

type Response = NonNullable<FeedbackRequest['response']>;

/**
 * Changes the response object itself, because the list uses the same object. Otherwise, the rating would be
 * missing when the student returns.
 */
const storeRating = (response: Response, rating: number) => {
  response.rating = rating;
};

/** Asks whether a teacher's answer helped. After a "no", the student must first select reasons. */
export const TeacherFeedbackSurvey = ({ response }: { response: Response }) => {
  const { t } = useTranslation();
  const { rateFeedback, submitFeedbackSurvey } = useTeacherFeedbackApi();
  const [rating, setRating] = useState(response.rating);
  const [isRated, setIsRated] = useState(!!response.rating);
  /** Ids of the selected reasons. Stored here, because the questions unmount while saving. */
  const [reasons, setReasons] = useState<number[]>([]);
  /** Whether the reasons were saved. If only the rating fails, the reasons must not be sent twice. */
  const [isSurveySent, setIsSurveySent] = useState(false);

  const rate = async (chosen: TeacherFeedbackSurveyRating) => {
    try {
      await rateFeedback(response.id, chosen);
    } catch (error) {
      log.error('Error rating feedback', error);
      showErrorToast();
      setRating(response.rating);
      return;
    }
    storeRating(response, chosen);
    setRating(chosen);
    setIsRated(true);
  };
  const [send, isLoading] = useSingleFlight(
    async (chosen: TeacherFeedbackSurveyRating, answers?: SurveyAnswer[]) => {
      if (answers) {
        try {
          await submitFeedbackSurvey(response.id, answers);
        } catch (error) {
          log.error('Error submitting survey', error);
          showErrorToast();
          return;
        }
        setIsSurveySent(true);
      }
      await rate(chosen);
    },
  );

  if (isRated) {
    const isUp = rating === HAPPY;
    return (
      <View
        accessible
        accessibilityLabel={t(isUp ? 'vtapp.feedback.helpful' : 'vtapp.feedback.notHelpful')}
        style={styles.area}
      >
        <FontAwesomeProSolid
          name={isUp ? 'thumbsUp' : 'thumbsDown'}
          size={25}
          color={Colors.primary}
        />
      </View>
    );
  }
  if (isLoading) {
    return (
      <View style={styles.area}>
        <ActivityIndicator size="small" color={Colors.primary} />
      </View>
    );
  }
  return (
    <View style={styles.area}>
      <View style={styles.thumbs}>
        <ThumbButton isUp isChosen={rating === HAPPY} onPress={() => send(HAPPY)} />
        <ThumbButton
          isUp={false}
          isChosen={rating === SAD}
          onPress={() => (isSurveySent ? send(SAD) : setRating(SAD))}
        />
      </View>
      {rating === SAD && !isSurveySent && (
        <TeacherFeedbackSurveyQuestions
          isLoading={isLoading}
          chosen={reasons}
          onChoose={setReasons}
          submitSurvey={(answers) => send(SAD, answers)}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  area: { alignItems: 'flex-end', gap: 10, paddingVertical: 5 },
  thumbs: { flexDirection: 'row', gap: 24 },
  button: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center' },
});
