import { openTab } from './tab';
import { isWebUrl } from './contract';

const DOUBLE_PRESS_MS = 500;
let lastPress = { url: '', at: 0 };

/** Opens a web page outside the app: in the system's browser, or in a new tab. */
export const openExternalPageOrThrow = async (url: string) => {
  if (!isWebUrl(url)) throw new Error('This is not a web address');
  const at = Date.now();
  const isDoublePress = url === lastPress.url && Math.abs(at - lastPress.at) < DOUBLE_PRESS_MS;
  lastPress = { url, at };
  if (isDoublePress) return;
  try {
    await openTab(url);
  } catch (error) {
    // Forgets the failed press. Otherwise, an immediate second press would count as a double press, and show
    // no error.
    lastPress = { url: '', at: 0 };
    throw error;
  }
};
