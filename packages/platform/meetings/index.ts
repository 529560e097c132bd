import { serviceUrl } from '../settings';

/**
 * Makes the app known to the video-meeting service, before a class is joined. This is the local
 * school's stand-in, so it hands over no secret.
 */
export const startMeetings = async () => {
  const response = await fetch(`${serviceUrl('prod', 'meetings')}/sessions`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ clientKey: process.env.EXPO_PUBLIC_MEETING_CLIENT_KEY }),
  });
  if (!response.ok) throw new Error(`The meeting service answered ${response.status}`);
};
