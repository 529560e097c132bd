import type { SurveyAnswer, SurveyQuestion } from '../../live-classes/survey/survey';

/** The only ratings that there are. */
export enum TeacherFeedbackSurveyRating {
  SAD = 1,
  HAPPY = 5,
}

export const removeItemInList = <Item>(list: readonly Item[], position: number) =>
  list.filter((_, index) => index !== position);

/** The thumb has answered the first question, so only the second is shown. */
export const readQuestions = (questions: SurveyQuestion[] | undefined) => {
  const [mood, reasons] = questions ?? [];
  const sad = mood?.options.find(({ questionOption }) => questionOption === 'sad');
  if (!sad || !reasons) return undefined;
  const hidden: SurveyAnswer = { profileQuestionId: mood.id, profileQuestionOptionId: sad.id };
  return { hidden, question: reasons };
};

/** Takes back a choice that was made, else adds it at the end. */
export const toggleAnswer = (answers: readonly number[], option: number) => {
  const position = answers.indexOf(option);
  return position < 0 ? [...answers, option] : removeItemInList(answers, position);
};
