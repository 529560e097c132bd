import { getLoadingBot, getUserMessage, type ChatBotMessage } from './message';

// The newest message is first, everywhere.

export const addLoadingBot = (messages: ChatBotMessage[]) => [getLoadingBot(), ...messages];

export const addLoadingUserMessage = (messages: ChatBotMessage[]) => [
  getUserMessage({ message: '', loading: true }),
  ...messages,
];

/** The student's message takes the place of the bubble that waited for its transcript. */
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

/** The school's clock and the device's may show different days, which would part the two. */
const askedWhenAnswered = (question: ChatBotMessage, answer: ChatBotMessage): ChatBotMessage =>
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
    ...(index ? message : askedWhenAnswered(message, answer)),
    animated: false,
  })),
];

/** Of several questions in the same words, the newest counts. */
export const answerTo = (messages: ChatBotMessage[], question: string) => {
  const place = messages.findIndex(({ role, message }) => role === 'user' && message === question);
  const next = messages[place - 1];
  return next?.role === 'bot' && !next.loading ? next : undefined;
};

export const filterDuplicatedMessages = (held: ChatBotMessage[], fetched: ChatBotMessage[]) => {
  const known = new Set(held.map(({ renderId }) => renderId));
  return [...held, ...fetched.filter(({ renderId }) => !known.has(renderId))];
};

/** A message, or the title of a day, which stands behind that day's messages. */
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
  // A format keeps the time zone that it was made in, and students travel.
  const { format } = new Intl.DateTimeFormat();
  const titleOf = (day: number) => (Number.isNaN(day) ? '' : format(day));
  return [...days].flatMap(([day, ofDay]) => [
    ...ofDay,
    day === today ? 'progress.currentDay' : titleOf(day),
  ]);
};
