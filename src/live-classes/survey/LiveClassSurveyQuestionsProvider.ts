import constate from 'constate';
import { useReducer } from 'react';
import {
  answerFirstQuestionExperienceAction,
  answerSecondQuestionMoreAction,
  answerThirdQuestionReasonsAction,
  liveClassSurveyQuestionsReducer,
  makeFirstQuestionExperienceAction,
  noSurveyQuestions,
  type SurveyQuestion,
} from './survey';

const useQuestions = () => {
  const [state, dispatch] = useReducer(liveClassSurveyQuestionsReducer, noSurveyQuestions);
  const { experience, shareMore, reasons } = state;
  return {
    state,
    startQuestions: (questions: SurveyQuestion[]) =>
      dispatch(makeFirstQuestionExperienceAction(questions)),
    experience: {
      data: experience,
      setExperienceAnswer: (answer: number) => {
        if (answer !== experience?.answer) dispatch(answerFirstQuestionExperienceAction(answer));
      },
    },
    shareMore: {
      data: shareMore,
      setMoreAnswer: (answer: number) => {
        if (answer !== shareMore?.answer) dispatch(answerSecondQuestionMoreAction(answer));
      },
    },
    reasons: {
      data: reasons,
      setReasonAnswer: (answer: number) => dispatch(answerThirdQuestionReasonsAction(answer)),
    },
  };
};

/** The answers of one survey. Each open survey has its own provider. */
export const [LiveClassSurveyQuestionsProvider, useLiveClassSurveyQuestionsContext] =
  constate(useQuestions);
