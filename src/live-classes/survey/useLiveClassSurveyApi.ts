import { SEND_TIMEOUT_MS } from '@talkvane/platform';
import axios from 'axios';
import { asRecord, path } from '@talkvane/services';
import { useConfigContext } from '../../config';
import { useFetchPromise, useLoginContext } from '../../session';
import { readSurvey, type SurveyAnswer, type SurveyResponse } from './survey';

export type LiveClassSurveyDetails = { className?: string; format?: string; teacherName?: string };

export const useLiveClassSurveyApi = () => {
  const { kravelServiceUrl: host } = useConfigContext().config;
  const personId = useLoginContext().user?.id ?? '';
  const [survey, fetchSurvey] = useFetchPromise(async (liveSessionId: number) => {
    const url = host + path('/survey/details', personId, liveSessionId);
    const { data } = await axios.get<LiveClassSurveyDetails>(url);
    return asRecord(data, 'className', 'format', 'teacherName');
  });
  const [questions, fetchQuestions] = useFetchPromise(async () => {
    const url = host + path('/survey/questions', personId, 'LIVE_CLASS_SURVEY_NEW');
    const { data } = await axios.get<SurveyResponse[]>(url);
    return readSurvey(data);
  });
  const saveSurvey = (liveSessionId: number, answers: SurveyAnswer[]) =>
    axios.post(host + path('/survey/answers', personId, liveSessionId), answers, {
      timeout: SEND_TIMEOUT_MS,
    });
  return { survey, fetchSurvey, questions, fetchQuestions, saveSurvey };
};
