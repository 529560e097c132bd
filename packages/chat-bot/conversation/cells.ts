import { atom } from 'jotai';
import type { RequestError } from '../protocol/request-error';
import type { ChatBotMessage } from './message';

/** The conversation, newest first. It outlives the screen, until the app starts anew. */
export const chatMessagesAtom = atom<ChatBotMessage[]>([]);

/** Whether the questions of this student are used up; undefined until the school has said. */
export const chatBotMaxLimitReachedAtom = atom<boolean | undefined>(undefined);

/** Why a question got no answer. What fails once the page is closed waits here for the next one. */
export const chatBotErrorAtom = atom<RequestError | undefined>(undefined);

/** Changes only when somebody has written. */
export const newestTextAtom = atom((get) => get(chatMessagesAtom)[0]?.message);
