import { asList, asListIn, asRecord } from '@talkvane/services';

/**
 * The ids of the survey's questions: how the class was, whether the student wants to say more, and the reasons.
 */
export const LiveClassSurveyQuestionId = {
  EXPERIENCE: 238,
  SOMETHING_MORE: 239,
  REASON: 240,
} as const;

export const LiveClassSurveyOption = {
  HAPPY: 348,
  SAD: 349,
  SOMETHING_YES: 350,
  SOMETHING_NO: 351,
} as const;

type SurveyOption = { id: number; questionOption: string; selected?: boolean };
export type SurveyQuestion = {
  id: number;
  question: string;
  type: 'image' | 'single' | 'multi';
  options: SurveyOption[];
  /** The last selected option, for questions that allow only one. */
  answer?: number;
};
export type SurveyAnswer = { profileQuestionId: number; profileQuestionOptionId: number };

export type SurveyResponse = { questions: SurveyQuestion[] };

/** The questions of the survey, which the server sends in a list with one entry. */
export const readSurvey = (surveys: SurveyResponse[]) =>
  asList(asRecord(asList(surveys)[0]).questions, 'id').map((question) => ({
    ...question,
    options: asListIn(question, 'options', 'id'),
  }));

type MaybeQuestion = SurveyQuestion | null;
type LiveClassSurveyQuestions = {
  /**
   * All questions as the server sent them, without the student's answers. The fields below contain copies with
   * the answers.
   */
  questions: SurveyQuestion[] | null;
  experience: MaybeQuestion;
  shareMore: MaybeQuestion;
  reasons: MaybeQuestion;
};

export const noSurveyQuestions: LiveClassSurveyQuestions = {
  questions: null,
  experience: null,
  shareMore: null,
  reasons: null,
};

export const LiveClassSurveyQuestionsActionType = {
  MAKE_FIRST_QUESTION_EXPERIENCE: 'MAKE_FIRST_QUESTION_EXPERIENCE',
  ANSWER_FIRST_QUESTION_EXPERIENCE: 'ANSWER_FIRST_QUESTION_EXPERIENCE',
  ANSWER_SECOND_QUESTION_MORE: 'ANSWER_SECOND_QUESTION_MORE',
  ANSWER_THIRD_QUESTION_REASONS: 'ANSWER_THIRD_QUESTION_REASONS',
} as const;
const ActionType = LiveClassSurveyQuestionsActionType;

export const makeFirstQuestionExperienceAction = (questions: SurveyQuestion[]) =>
  ({ type: ActionType.MAKE_FIRST_QUESTION_EXPERIENCE, questions }) as const;
export const answerFirstQuestionExperienceAction = (answer: number) =>
  ({ type: ActionType.ANSWER_FIRST_QUESTION_EXPERIENCE, answer }) as const;
export const answerSecondQuestionMoreAction = (answer: number) =>
  ({ type: ActionType.ANSWER_SECOND_QUESTION_MORE, answer }) as const;
export const answerThirdQuestionReasonsAction = (answer: number) =>
  ({ type: ActionType.ANSWER_THIRD_QUESTION_REASONS, answer }) as const;

type LiveClassSurveyQuestionsAction =
  | ReturnType<typeof makeFirstQuestionExperienceAction>
  | ReturnType<typeof answerFirstQuestionExperienceAction>
  | ReturnType<typeof answerSecondQuestionMoreAction>
  | ReturnType<typeof answerThirdQuestionReasonsAction>;

const withOptions = (
  question: MaybeQuestion,
  isSelected: (option: SurveyOption) => boolean | undefined,
) =>
  question && {
    ...question,
    options: question.options.map((option) => ({ ...option, selected: !!isSelected(option) })),
  };

const choose = (question: MaybeQuestion, answer: number) => {
  const chosen = withOptions(question, ({ id }) => id === answer);
  return chosen && { ...chosen, answer };
};

/** Each answer decides whether the next question appears, and clears the answers to later ones. */
export const liveClassSurveyQuestionsReducer = (
  state: LiveClassSurveyQuestions,
  action: LiveClassSurveyQuestionsAction,
): LiveClassSurveyQuestions => {
  const loaded = (wanted: number) => state.questions?.find(({ id }) => id === wanted) ?? null;
  switch (action.type) {
    case ActionType.MAKE_FIRST_QUESTION_EXPERIENCE: {
      const { questions } = action;
      const { EXPERIENCE } = LiveClassSurveyQuestionId;
      const experience = questions.find(({ id }) => id === EXPERIENCE) ?? null;
      return { ...noSurveyQuestions, questions, experience };
    }
    case ActionType.ANSWER_FIRST_QUESTION_EXPERIENCE:
      return {
        ...state,
        experience: choose(state.experience, action.answer),
        shareMore:
          action.answer === LiveClassSurveyOption.SAD
            ? loaded(LiveClassSurveyQuestionId.SOMETHING_MORE)
            : null,
        reasons: null,
      };
    case ActionType.ANSWER_SECOND_QUESTION_MORE:
      return {
        ...state,
        shareMore: choose(state.shareMore, action.answer),
        reasons:
          action.answer === LiveClassSurveyOption.SOMETHING_YES
            ? loaded(LiveClassSurveyQuestionId.REASON)
            : null,
      };
    case ActionType.ANSWER_THIRD_QUESTION_REASONS:
      return {
        ...state,
        reasons: withOptions(state.reasons, ({ id, selected }) =>
          id === action.answer ? !selected : selected,
        ),
      };
    default:
      return state;
  }
};

export const buildAnswersPayload = (...questions: MaybeQuestion[]): SurveyAnswer[] =>
  questions.flatMap((question) =>
    (question?.options ?? [])
      .filter(({ selected }) => selected)
      .map(({ id }) => ({ profileQuestionId: question!.id, profileQuestionOptionId: id })),
  );

/** Whether the student has chosen the happy face. */
export const checkIfHappy = (experience: MaybeQuestion, [face]: SurveyAnswer[]) =>
  !!experience?.options.some(
    ({ id, questionOption }) => questionOption === 'happy' && id === face?.profileQuestionOptionId,
  );

/** Whether every visible question has an answer. */
export const isAnswered = ({ experience, shareMore, reasons }: LiveClassSurveyQuestions) =>
  !!experience &&
  [experience, shareMore, reasons].every(
    (question) => !question || question.options.some(({ selected }) => selected),
  );
