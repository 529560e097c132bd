import ownTexts from '../packages/platform/localization/own-texts.json';
import { messages, type Messages } from '../school/messages';

/** All texts that students can read: the server's and the app's own. */
export const texts: Messages = { ...messages, ...ownTexts };
