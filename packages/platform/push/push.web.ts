import { serviceUrl } from '../settings';
import type { Push, Stop } from './contract';

/** Browsers have no token; they hear from the school as long as a page is open. */
export const watchPushToken = (_onToken: (token: string) => void): Stop => {
  return () => {};
};

export const endPushes = async () => {};

export const endLeftOverPushes = async () => {};

export const listenToPushes = (onPush: (push: Push) => void): Stop => {
  const stream = new EventSource(`${serviceUrl('prod', 'device')}/pushes`);
  stream.onmessage = ({ data }) => {
    const push: unknown = JSON.parse(data);
    if (typeof push === 'object' && push) onPush(push);
  };
  return () => stream.close();
};
