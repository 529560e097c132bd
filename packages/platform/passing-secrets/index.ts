import { secureStorage } from '../secure-storage';

/** For links and tokens of a few hours or days, which can be had again at any time. */
export const passingSecrets: Pick<typeof secureStorage, 'getItem' | 'setItem'> = secureStorage;
