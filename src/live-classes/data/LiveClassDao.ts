import axios from 'axios';
import { SEND_TIMEOUT_MS } from '@talkvane/platform';
import { asList, asListIn, path } from '@talkvane/services';
import type { HostsConfig } from '../../config';
import type { LiveClassResponse } from './live-class';

export type PrivateSignup = { studentId: number; liveClassId: number; lessonId: number };

/** One day in the weekly schedule of group classes. */
export type LiveClassScheduleDay = {
  date?: number[] | null;
  liveclasses?: LiveClassResponse[] | null;
};

/** Limits the wait for a response, because students may be waiting for their class. */
const TIMEOUT_MS = 20_000;

const fetchList = async (url: string, personId: number) =>
  asList(
    (await axios.get<LiveClassResponse[]>(url, { params: { personId }, timeout: TIMEOUT_MS })).data,
    'id',
  );

const postSignup = async (url: string, body?: object): Promise<string> =>
  (await axios.post(url, body, { responseType: 'text', timeout: SEND_TIMEOUT_MS })).data;

export class LiveClassDao {
  static fetchNextLiveClasses({ kravelServiceUrl }: HostsConfig, personId: number) {
    return fetchList(`${kravelServiceUrl}/liveclasses/next`, personId);
  }

  static fetchCurrentLiveClasses({ kravelServiceUrl }: HostsConfig, personId: number) {
    return fetchList(`${kravelServiceUrl}/liveclasses`, personId);
  }

  static fetchInProgressLiveClasses({ kravelServiceUrl }: HostsConfig, personId: number) {
    return fetchList(`${kravelServiceUrl}/liveclasses/in-progress`, personId);
  }

  static async fetchSchedule({ kravelServiceUrl }: HostsConfig, personId: number) {
    const url = kravelServiceUrl + path('/course/liveclasses/week', personId);
    const days = asList((await axios.get<LiveClassScheduleDay[]>(url)).data);
    return days.map((day) => ({
      ...day,
      liveclasses: asListIn(
        { liveclasses: day.liveclasses ?? [] },
        'liveclasses',
        'courseId',
        'title',
      ),
    }));
  }

  static signupToPrivateClass({ kravelServiceUrl }: HostsConfig, request: PrivateSignup) {
    return postSignup(`${kravelServiceUrl}/liveclasses/requestliveclasses/`, {
      studentId: request.studentId,
      liveClassScheduleId: request.liveClassId,
      lcLessonId: request.lessonId,
    });
  }

  static signupToGroupLiveClass(
    { kravelServiceUrl }: HostsConfig,
    personId: number,
    liveClassId: number,
    courseId: number,
  ) {
    return postSignup(
      kravelServiceUrl + path('/liveclasses/requestliveclasses', personId, liveClassId, courseId),
    );
  }
}
