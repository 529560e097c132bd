import axios from 'axios';
import { useConfigContext } from '../config';
import { contentPath } from './activities/content';

/** The speech-scoring service's report on an exercise. */
type SpeechaceReport = {
  report?: {
    /** The duration of the session, in milliseconds. */
    sessionTime?: number;
    completion?: unknown;
  };
};

export const useSpeechaceReportApi = () => {
  const { speechaceHost } = useConfigContext().config;
  const getProgress = async (mediaData: string, token: string, sessionStartTime: number) => {
    const url = `${speechaceHost}/embed/api/${contentPath(mediaData)}/report`;
    const { data } = await axios.get<SpeechaceReport | null>(url, {
      params: { speechace_token: token, session_start_time: sessionStartTime },
    });
    return data;
  };
  return { getProgress };
};
