import ownTexts from '../packages/platform/localization/own-texts.json';
import { messages, type Messages } from '../school/messages';

/** All that students can read: the school's texts and those that are only the app's. */
export const texts: Messages = { ...messages, ...ownTexts };
