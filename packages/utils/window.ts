import { stringToBoolean, stringToNumber } from './strings';

type Page = {
  location?: { search?: string };
  parent?: { postMessage?: (message: unknown, origin: string) => void };
  /** The connection to the phone app that shows the page, if there is one. */
  ReactNativeWebView?: { postMessage: (text: string) => void };
};

const page = (): Page => (typeof window === 'undefined' ? {} : window);

/** Returns the parameters of the page's URL, without percent-decoding. Empty on phones. */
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
 * Posts a message to the parent page, and to the phone app around it. Any page may listen, so messages must
 * not contain secrets or personal data.
 */
export const postWindowMessage = (message: object) => {
  const { parent, ReactNativeWebView } = page();
  if (!parent?.postMessage) return;
  parent.postMessage(message, '*');
  ReactNativeWebView?.postMessage(JSON.stringify(message));
};
