import { atom } from 'jotai';
import type { RequestError } from '../protocol/request-error';
import type { ChatBotMessage } from './message';
import { startOfToday } from './useToday';

/** The conversation, newest message first. Kept after the screen closes, until the app restarts. */
export const chatMessagesAtom = atom<ChatBotMessage[]>([]);

const limitAtom = atom<{ isReached?: boolean; since?: number }>({});

/** Whether the student has reached the message limit. Undefined until the server has responded. */
export const chatBotMaxLimitReachedAtom = atom(
  (get) => get(limitAtom).isReached,
  (get, set, isReached: boolean) => {
    if (get(limitAtom).isReached === isReached) return;
    set(limitAtom, { isReached, since: startOfToday() });
  },
);

/** The day on which the message limit was reached. The server resets the limit the next day. */
export const limitDayAtom = atom((get) => {
  const { isReached, since } = get(limitAtom);
  return isReached ? since : undefined;
});

/** The last question's error, with the question or recording for a retry. Kept after the chat closes. */
export const chatBotErrorAtom = atom<RequestError | undefined>(undefined);

/** Whether the student is recording. Playback is disabled then, because the microphone would pick it up. */
export const isRecordingAtom = atom(false);

/** The newest message's text, for components that don't need to re-render for other changes. */
export const newestTextAtom = atom((get) => get(chatMessagesAtom)[0]?.message);
