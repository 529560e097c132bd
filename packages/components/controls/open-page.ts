import { openPageOrThrow } from '@talkvane/platform';
import { showFailure } from '../toasts/toast';

/** Opens a web page outside the app, and tells the student when that fails; it never rejects. */
export const openPage = (address: string) => openPageOrThrow(address).catch(showFailure);
