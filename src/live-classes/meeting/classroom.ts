import { log } from '@talkvane/platform';
import type { LiveClass } from '../data/live-class';

export type JoinRequest = { meetingUrl: string; userName: string };

/** Some names arrive URL-encoded twice. A name with a real "%" fails to decode and is returned unchanged. */
const decodeOnceMore = (text: string) => {
  try {
    return decodeURI(text);
  } catch {
    return text;
  }
};

/** Reads the student's name from a classroom URL. Throws if the URL isn't that of a school meeting. */
export const parseLiveClassUserAndURL = (
  liveClass: Pick<LiveClass, 'classroomUrl'> | undefined,
  classroomMeetingHost: string,
): JoinRequest => {
  if (!liveClass) throw new Error('No liveClass');
  const { classroomUrl } = liveClass;
  if (!classroomUrl) throw new Error('No classroom URL');
  const { host, pathname, searchParams, protocol } = new URL(classroomUrl);
  const userName = decodeOnceMore(searchParams.get('uname') ?? '');
  if (!userName) {
    // Leaves the URL's query out of the error message, because it contains the password.
    const [urlWithoutQuery] = classroomUrl.split('?');
    const message = `We couldn't extract the token from ${urlWithoutQuery}`;
    log.error(message);
    throw new Error(message);
  }
  if (host !== classroomMeetingHost || !/^https?:$/.test(protocol)) {
    throw new Error('The url is not a zoom url');
  }
  if (pathname.split('/').length <= 2) throw new Error('The zoom url is not valid');
  return { userName, meetingUrl: classroomUrl };
};

/** Reads the number and the password of a meeting from its URL. */
export const readMeeting = (meetingUrl: string) => {
  const { pathname, searchParams } = new URL(meetingUrl);
  return {
    meetingNumber: Number(pathname.split('/').pop()),
    password: searchParams.get('pwd') ?? '',
  };
};
