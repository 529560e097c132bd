import { atom } from 'jotai';
import type { ChatBotMessage } from './message';

/** The conversation, newest first. It outlives the screen, until the app starts anew. */
export const chatMessagesAtom = atom<ChatBotMessage[]>([]);

/** Whether the questions of this student are used up; undefined until the school has said. */
export const chatBotMaxLimitReachedAtom = atom<boolean | undefined>(undefined);

/** Changes only when somebody has written. */
export const newestTextAtom = atom((get) => get(chatMessagesAtom)[0]?.message);
