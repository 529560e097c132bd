import { shuffle, uniqueList } from '@talkvane/utils';

type AnswerEntry = { answer?: string; correct: boolean };

export type DibState = {
  /** The right answer for each blank, in the order of the text. */
  answers: string[];
  userAnswers: AnswerEntry[];
  areErrorsVisible: boolean;
  possibleAnswers: string[];
  numberOfAnswersRequired: number;
  complete: boolean;
};

export const initialState: DibState = {
  answers: [],
  userAnswers: [],
  areErrorsVisible: false,
  possibleAnswers: [],
  numberOfAnswersRequired: 0,
  complete: false,
};

export const ActionType = {
  SetAnswer: 'SET_ANSWER',
  SetErrorsVisible: 'SET_ERRORS_VISIBLE',
  SetPossibleAnswers: 'SET_POSSIBLE_ANSWERS',
  ResetIncorrectAnswers: 'RESET_INCORRECT_ANSWERS',
  Complete: 'COMPLETE',
  Reset: 'RESET',
  ResetAnswers: 'RESET_ANSWERS',
  FillAnswers: 'FILL_ANSWERS',
} as const;

export type DibAction =
  | { type: typeof ActionType.SetAnswer; key: number; value: AnswerEntry }
  | { type: typeof ActionType.SetErrorsVisible; payload: boolean }
  | { type: typeof ActionType.SetPossibleAnswers; payload: string[] }
  | { type: typeof ActionType.FillAnswers; payload: number }
  | {
      type:
        | typeof ActionType.ResetIncorrectAnswers
        | typeof ActionType.Complete
        | typeof ActionType.Reset
        | typeof ActionType.ResetAnswers;
    };

const empty: AnswerEntry = { correct: false };

export const reducer = (state: DibState, action: DibAction): DibState => {
  const { answers, userAnswers } = state;
  switch (action.type) {
    case ActionType.SetAnswer: {
      const entry = action.value.answer === '' ? empty : action.value;
      return {
        ...state,
        userAnswers: userAnswers.map((before, index) => (index === action.key ? entry : before)),
      };
    }
    case ActionType.SetErrorsVisible:
      return { ...state, areErrorsVisible: action.payload };
    case ActionType.SetPossibleAnswers:
      return {
        ...state,
        answers: action.payload,
        userAnswers: action.payload.map(() => empty),
        possibleAnswers: shuffle(uniqueList(action.payload)),
        numberOfAnswersRequired: action.payload.length,
      };
    case ActionType.ResetIncorrectAnswers:
      return { ...state, userAnswers: userAnswers.map((entry) => (entry.correct ? entry : empty)) };
    case ActionType.ResetAnswers:
      return { ...state, userAnswers: answers.map(() => empty) };
    case ActionType.FillAnswers:
      return {
        ...state,
        userAnswers: answers.map((answer, index) =>
          index < action.payload ? { answer, correct: true } : userAnswers[index],
        ),
      };
    case ActionType.Complete:
      // Replaces the typed words with the right answers, because their spelling may differ in case.
      return {
        ...state,
        complete: true,
        userAnswers: answers.map((answer) => ({ answer, correct: true })),
      };
    case ActionType.Reset:
      return initialState;
    default:
      return state;
  }
};

export const hasAnswer = ({ answer }: AnswerEntry) => !!answer;

/** Whether every blank is filled. Also true for a text without blanks, so that the student can continue. */
export const isFilled = ({ answers, userAnswers, numberOfAnswersRequired }: DibState) =>
  answers.length === numberOfAnswersRequired && userAnswers.every(hasAnswer);
