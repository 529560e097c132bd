import type { SurveyAnswer, SurveyQuestion } from '../../live-classes/survey/survey';

/** Thumbs down and thumbs up. No other ratings are used. */
export enum TeacherFeedbackSurveyRating {
  SAD = 1,
  HAPPY = 5,
}

export const removeItemInList = <Item>(list: readonly Item[], position: number) =>
  list.filter((_, index) => index !== position);

/**
 * Splits the survey that follows a thumbs down. The first question asks for the student's mood, which the thumb
 * has already shown. Its answer is returned as `hidden`. The student only sees the second question, which asks
 * for the reasons.
 */
export const readQuestions = (questions: SurveyQuestion[] | undefined) => {
  const [mood, reasons] = questions ?? [];
  const sad = mood?.options.find(({ questionOption }) => questionOption === 'sad');
  if (!sad || !reasons) return undefined;
  const hidden: SurveyAnswer = { profileQuestionId: mood.id, profileQuestionOptionId: sad.id };
  return { hidden, question: reasons };
};

/** Removes the option if it is selected, otherwise appends it. */
export const toggleAnswer = (answers: readonly number[], option: number) => {
  const position = answers.indexOf(option);
  return position < 0 ? [...answers, option] : removeItemInList(answers, position);
};
