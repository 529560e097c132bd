import { NativeModules } from 'react-native';
import { coverUntilReturn } from '../cover';
import { openPageOrThrow } from '../open-page';
import { fetchInTime } from '../patient-fetch';
import { serviceUrl } from '../settings';
import type { MeetingEntry } from './contract';

/** What the meeting provider's published package adds to a build that holds it. */
type NativeMeetings = {
  isInitialized: () => Promise<boolean>;
  initSDK: (settings: { jwtToken: string; domain: string; enableLog: boolean }) => Promise<boolean>;
  joinMeeting: (entry: {
    userName: string;
    meetingNumber: string;
    password: string;
  }) => Promise<number>;
};

const inBuild = () => NativeModules.RNZoomSDK as NativeMeetings | undefined;

/**
 * Makes the app known to the provider. The school's server signs for it, for a short time: a key in
 * the app would be everyone's.
 */
export const startMeetings = async () => {
  const meetings = inBuild();
  if (!meetings || (await meetings.isInitialized())) return;
  const response = await fetchInTime(`${serviceUrl('prod', 'liveclasses')}/meeting-signatures`, {
    method: 'POST',
  });
  if (!response.ok) throw new Error(`The school answered ${response.status}`);
  const { signature }: { signature: string } = await response.json();
  await meetings.initSDK({ jwtToken: signature, domain: 'zoom.us', enableLog: false });
};

/** Enters within the app; a build without the provider's package opens the meeting's own page. */
export const joinMeeting = async ({
  meetingUrl,
  meetingNumber,
  password,
  userName,
}: MeetingEntry) => {
  const meetings = inBuild();
  if (!meetings) return openPageOrThrow(meetingUrl);
  // The provider may have been out of reach at the start of the app.
  await startMeetings();
  void coverUntilReturn();
  await meetings.joinMeeting({ userName, meetingNumber: `${meetingNumber}`, password });
};
