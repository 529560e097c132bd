import { openPageOrThrow } from '../open-page';
import type { MeetingEntry } from './contract';

/** In a browser a meeting is a page of its own, with nothing to make ready. */
export const startMeetings = async () => {};

export const joinMeeting = ({ meetingUrl }: MeetingEntry) => openPageOrThrow(meetingUrl);
