import { stringToBoolean, stringToNumber } from './strings';

type Page = {
  location?: { search?: string };
  parent?: { postMessage?: (message: unknown, origin: string) => void };
  /** There when the page is shown inside a phone app. */
  ReactNativeWebView?: { postMessage: (text: string) => void };
};

const page = (): Page => (typeof window === 'undefined' ? {} : window);

/** The query of the page's address, without percent-decoding; nothing on phones. */
export const getUrlParams = () => {
  const query = page().location?.search?.replace('?', '');
  if (!query) return {};
  return Object.fromEntries(
    query.split('&').map((part) => {
      const [name, value] = part.split('=') as [string, string?];
      return [name, stringToBoolean(stringToNumber(value))];
    }),
  );
};

/**
 * Tells the page around this one, and the phone app around that. Any page may listen: messages
 * must not hold secrets or personal data.
 */
export const postWindowMessage = (message: object) => {
  const { parent, ReactNativeWebView } = page();
  if (!parent?.postMessage) return;
  parent.postMessage(message, '*');
  ReactNativeWebView?.postMessage(JSON.stringify(message));
};
