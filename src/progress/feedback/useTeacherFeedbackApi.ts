import { SEND_TIMEOUT_MS } from '@talkvane/platform';
import axios from 'axios';
import { asList, asListOf, asRecord, countReceived, path } from '@talkvane/services';
import { convertArrayToDate, useStableCallbacks, type ServiceDate } from '@talkvane/utils';
import { useConfigContext } from '../../config';
import { useLoginContext } from '../../session';
import {
  readSurvey,
  type SurveyAnswer,
  type SurveyResponse,
} from '../../live-classes/survey/survey';

type LiveClassCriterion = {
  id: number;
  category: string;
  liveClassCriteriaPerformanceDTO: { name: string; description: string };
};
export type CriteriaGroup = { category: string; criteriaList: LiveClassCriterion[] };

export type LiveClassFeedbackDetail = {
  teacherFeedback?: string;
  nextLessonName?: string;
  liveClassCriteriaList?: LiveClassCriterion[];
  /** The criteria grouped by category. Computed by the app, not sent by the server. */
  liveClassGroupedCriteriaList?: CriteriaGroup[];
};

type Request<When> = {
  id: number;
  requestType: string;
  text: string;
  date?: When;
  feedbackStart?: When;
  studentId: number;
  levelNumber: number;
  /** The teacher's answer, once there is one. */
  response?: {
    id: number;
    date?: When;
    text: string;
    teacherId: number;
    teacherName: string;
    testScorePercentage?: number;
    rating?: number;
  };
};
export type FeedbackRequest = Request<Date>;

/** Groups the criteria by category, in the order in which the categories first appear. */
const groupCriteria = (criteria: LiveClassCriterion[]): CriteriaGroup[] =>
  [...new Set(criteria.map(({ category }) => category))].map((category) => ({
    category,
    criteriaList: criteria.filter((one) => one.category === category),
  }));

const readRequest = ({
  date,
  feedbackStart,
  response,
  ...rest
}: Request<ServiceDate | null>): FeedbackRequest => ({
  ...rest,
  date: convertArrayToDate(date),
  feedbackStart: convertArrayToDate(feedbackStart),
  ...(response && { response: { ...response, date: convertArrayToDate(response.date) } }),
});

/** Loads the teachers' feedback, and sends the student's ratings and survey answers about it. */
export const useTeacherFeedbackApi = () => {
  const { kravelServiceUrl: host } = useConfigContext().config;
  const personId = useLoginContext().user?.id ?? '';
  return useStableCallbacks({
    getFeedbackWithPage: async (page = 1, size = 10) => {
      const url = host + path('/feedback/request', personId, page, size);
      const { data } = await axios.get<{ feedbackRequests?: Request<ServiceDate | null>[] }>(url);
      const requests = asListOf(data, 'feedbackRequests', 'id');
      return {
        feedbackRequests: requests.map(readRequest),
        isLast: countReceived(requests) !== size,
      };
    },

    getLiveClassFeedbackWithGroupedCriteria: async (
      id: number,
    ): Promise<LiveClassFeedbackDetail> => {
      const url = host + path('/liveclassfeedbacks', id);
      const detail = asRecord((await axios.get<LiveClassFeedbackDetail>(url)).data);
      const criteria = detail.liveClassCriteriaList;
      return criteria
        ? { ...detail, liveClassGroupedCriteriaList: groupCriteria(asList(criteria)) }
        : detail;
    },

    rateFeedback: (responseId: number, rating: number) =>
      axios.post(host + path('/feedback/rate', responseId, rating), undefined, {
        responseType: 'text',
      }),

    submitFeedbackSurvey: async (responseId: number, answers: SurveyAnswer[]): Promise<unknown> => {
      const url = host + path('/survey/teacherFeedback/answers', personId, responseId);
      return (await axios.post(url, answers, { timeout: SEND_TIMEOUT_MS })).data;
    },

    getSurveyQuestions: async () => {
      const url = host + path('/survey/questions', personId, 'AAT_WF_SURVEY');
      const { data } = await axios.get<SurveyResponse[] | null | ''>(url);
      return data ? readSurvey(data) : undefined;
    },
  });
};
