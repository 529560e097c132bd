import { SENDING_PATIENCE_MS } from '@talkvane/platform';
import { useQuery } from '@tanstack/react-query';
import axios from 'axios';
import { asList, asRecord, path } from '@talkvane/services';
import { useConfigContext } from '../../config';
import { useLoginContext } from '../../session';
import type { SurveyAnswer, SurveyQuestion } from './survey';

export type LiveClassSurveyDetails = { className: string; format: string; teacherName: string };

export const useLiveClassSurveyApi = (liveSessionId?: number) => {
  const { kravelServiceUrl: host } = useConfigContext().config;
  const personId = useLoginContext().user?.id ?? '';
  const survey = useQuery({
    queryKey: ['live-class-survey', personId, liveSessionId],
    queryFn: async () => {
      const [details, sets] = await Promise.all([
        axios.get<LiveClassSurveyDetails>(host + path('/survey/details', personId, liveSessionId!)),
        axios.get<{ questions: SurveyQuestion[] }[]>(
          host + path('/survey/questions', personId, 'LIVE_CLASS_SURVEY_NEW'),
        ),
      ]);
      return {
        details: asRecord(details.data, 'className'),
        questions: asList(asRecord(asList(sets.data)[0]).questions),
      };
    },
    enabled: !!liveSessionId,
    // New questions would take away what was answered.
    staleTime: Infinity,
  });
  const saveSurvey = (sessionId: number, answers: SurveyAnswer[]) =>
    axios.post(host + path('/survey/answers', personId, sessionId), answers, {
      timeout: SENDING_PATIENCE_MS,
    });
  return { survey, saveSurvey };
};
