import { path } from '@talkvane/services';
import axios from 'axios';
import { useConfigContext } from '../config';

/** What the speech-scoring service says of a student's stay at an exercise. */
type SpeechaceReport = {
  report: {
    /** Milliseconds. */
    sessionTime: number;
    completion?: unknown;
  };
};

export const useSpeechaceReportApi = () => {
  const { speechaceHost } = useConfigContext().config;
  const getProgress = async (mediaData: string, token: string, sessionStartTime: number) => {
    const url = `${path(`${speechaceHost}/embed/api`, mediaData)}/report`;
    const { data } = await axios.get<SpeechaceReport | null>(url, {
      params: { speechace_token: token, session_start_time: sessionStartTime },
    });
    return data;
  };
  return { getProgress };
};
