import { serviceUrl } from '../settings';
import type { Push, Unsubscribe } from './contract';

/** No-op: browsers have no push token. They get pushes from the school only while a page is open. */
export const watchPushToken = (_onToken: (token: string) => void): Unsubscribe => {
  return () => {};
};

export const unregisterPushes = async () => {};

export const finishPushUnregistration = async () => {};

export const listenToPushes = (onPush: (push: Push) => void): Unsubscribe => {
  const stream = new EventSource(`${serviceUrl('prod', 'device')}/pushes`);
  stream.onmessage = ({ data }) => {
    const push: unknown = JSON.parse(data);
    if (typeof push === 'object' && push) onPush(push);
  };
  return () => stream.close();
};
