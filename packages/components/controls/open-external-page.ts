import { openExternalPageOrThrow } from '@talkvane/platform';
import { showErrorToast } from '../toasts/toast';

/** Opens a web page outside the app. Never rejects: a failure shows an error toast. */
export const openExternalPage = (url: string) => openExternalPageOrThrow(url).catch(showErrorToast);
