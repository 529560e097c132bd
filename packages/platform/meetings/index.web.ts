import { openExternalPageOrThrow } from '../open-page';
import type { MeetingEntry } from './contract';

/** No-op: in browsers, a meeting is a page of its own. */
export const initMeetingSdk = async () => {};

export const joinMeeting = ({ meetingUrl }: MeetingEntry) => openExternalPageOrThrow(meetingUrl);
