import { atom } from 'jotai';
import type { RequestError } from '../protocol/request-error';
import type { ChatBotMessage } from './message';
import { startOfToday } from './useToday';

/** The conversation, newest first. It outlives the screen, until the app starts anew. */
export const chatMessagesAtom = atom<ChatBotMessage[]>([]);

const limitAtom = atom<{ isReached?: boolean; since?: number }>({});

/** Whether the questions of this student are used up; undefined until the school has said. */
export const chatBotMaxLimitReachedAtom = atom(
  (get) => get(limitAtom).isReached,
  (get, set, isReached: boolean) => {
    if (get(limitAtom).isReached === isReached) return;
    set(limitAtom, { isReached, since: startOfToday() });
  },
);

/** The day on which the questions were used up. Another one brings new ones. */
export const limitDayAtom = atom((get) => {
  const { isReached, since } = get(limitAtom);
  return isReached ? since : undefined;
});

/** Why a question got no answer. With it the question, or its recording, waits for another try on the next page too. */
export const chatBotErrorAtom = atom<RequestError | undefined>(undefined);

/** Whether the student is being recorded: what is played meanwhile would be recorded too. */
export const isStudentHeardAtom = atom(false);

/** The newest text, for readers who need to know only that somebody has written. */
export const newestTextAtom = atom((get) => get(chatMessagesAtom)[0]?.message);
