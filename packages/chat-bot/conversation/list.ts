import { getLoadingBot, getUserMessage, type ChatBotMessage } from './message';

// All lists here have the newest message first.

export const addLoadingBot = (messages: ChatBotMessage[]) => [getLoadingBot(), ...messages];

export const addLoadingUserMessage = (messages: ChatBotMessage[]) => [
  getUserMessage({ message: '', loading: true }),
  ...messages,
];

/**
 * Adds a question, and a loading bubble for its answer. A spoken question replaces the loading bubble that
 * was shown while it was transcribed.
 */
export const addLoadingBotAndUserMessage = (
  messages: ChatBotMessage[],
  message: string,
  audioUrl?: string,
) => {
  const question = getUserMessage({ message, audio_url: audioUrl });
  const isWaiting = ({ role, loading }: ChatBotMessage) => !!loading && role === 'user';
  const renderId = messages.find(isWaiting)?.renderId ?? question.renderId;
  return [getLoadingBot(), { ...question, renderId }, ...messages.filter((one) => !isWaiting(one))];
};

export const removeLoadingMessages = (messages: ChatBotMessage[]) =>
  messages.filter(({ loading }) => !loading);

/** Gives the question its answer's time, so that both are listed under the same day, even around midnight. */
const withTimeOfAnswer = (question: ChatBotMessage, answer: ChatBotMessage): ChatBotMessage =>
  question.role === 'user' && question.created_at instanceof Date
    ? { ...question, created_at: new Date(answer.created_at) }
    : question;

export const replaceLoadingBot = (messages: ChatBotMessage[], answer: ChatBotMessage) => [
  {
    ...answer,
    renderId: messages.find(({ loading }) => loading)?.renderId ?? answer.renderId,
    animated: true,
  },
  ...removeLoadingMessages(messages).map((message, index) => ({
    ...(index ? message : withTimeOfAnswer(message, answer)),
    animated: false,
  })),
];

/**
 * Returns the answer to a question. If the student sent the same text several times, looks only for an answer
 * to the newest one.
 */
export const answerTo = (messages: ChatBotMessage[], question: string) => {
  const index = messages.findIndex(({ role, message }) => role === 'user' && message === question);
  const next = messages[index - 1];
  return next?.role === 'bot' && !next.loading ? next : undefined;
};

export const filterDuplicatedMessages = (current: ChatBotMessage[], fetched: ChatBotMessage[]) => {
  const known = new Set(current.map(({ renderId }) => renderId));
  return [...current, ...fetched.filter(({ renderId }) => !known.has(renderId))];
};

/** A message, or the title of a day. A title follows its messages, because the list is inverted. */
export type ChatSection = ChatBotMessage | string;

const dayOf = (moment: Date | string) => new Date(moment).setHours(0, 0, 0, 0);

export const mapConversationIntoSectionList = (
  messages: ChatBotMessage[] | undefined,
  now = new Date(),
): ChatSection[] => {
  const days = new Map<number, ChatBotMessage[]>();
  for (const message of messages ?? []) {
    const day = dayOf(message.created_at);
    const others = days.get(day);
    if (others) others.push(message);
    else days.set(day, [message]);
  }
  const today = dayOf(now);
  // Created on each call, because a formatter keeps its first time zone even when the student travels.
  const { format } = new Intl.DateTimeFormat();
  const titleOf = (day: number) => (Number.isNaN(day) ? '' : format(day));
  return [...days].flatMap(([day, ofDay]) => [
    ...ofDay,
    day === today ? 'progress.currentDay' : titleOf(day),
  ]);
};
