import { log } from '@talkvane/platform';
import type { LiveClass } from '../data/live-class';

export type JoinRequest = { meetingUrl: string; userName: string };

/** Some names arrive written as part of an address twice; a true "%" must not keep anyone out. */
const decodeOnceMore = (text: string) => {
  try {
    return decodeURI(text);
  } catch {
    return text;
  }
};

/** Makes sure that a class leads to the school's own meetings, and for whom. */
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
    // What follows the "?" holds the password.
    const [address] = classroomUrl.split('?');
    const message = `We couldn't extract the token from ${address}`;
    log.error(message);
    throw new Error(message);
  }
  if (host !== classroomMeetingHost || !/^https?:$/.test(protocol)) {
    throw new Error('The url is not a zoom url');
  }
  if (pathname.split('/').length <= 2) throw new Error('The zoom url is not valid');
  return { userName, meetingUrl: classroomUrl };
};

/** The number and the password of a meeting, from its address. */
export const readMeeting = (meetingUrl: string) => {
  const { pathname, searchParams } = new URL(meetingUrl);
  return {
    meetingNumber: Number(pathname.split('/').pop()),
    password: searchParams.get('pwd') ?? '',
  };
};
