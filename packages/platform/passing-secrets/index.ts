import { log } from '../report';
import { secureStorage } from '../secure-storage';

/** For links and tokens of a few hours or days, which can be had again at any time. */
export const passingSecrets: Pick<typeof secureStorage, 'getItem' | 'setItem'> = {
  getItem: (key) =>
    secureStorage.getItem(key).catch(() => {
      log.error('A passing secret could not be read');
      return null;
    }),
  setItem: secureStorage.setItem,
};
