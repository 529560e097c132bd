import { identityOf, type ChatBotMessage } from './message';

/** The largest expected difference between the server's and the device's clock. */
const MAX_CLOCK_DIFFERENCE_MS = 5 * 60_000;

const isBot = (message?: ChatBotMessage) => message?.role === 'bot';
/** Normalizes line breaks, because browsers send `\n` as `\r\n`, and the server stores that. */
const textOf = ({ message }: ChatBotMessage) => `${message}`.replace(/\r\n?/g, '\n');
const isLocal = ({ created_at }: ChatBotMessage) => created_at instanceof Date;

/** Whether a question in the server's history is the one that was written on this device. */
const isSameQuestion = (
  current: ChatBotMessage,
  currentAnswer: ChatBotMessage | undefined,
  copy: ChatBotMessage,
  copyAnswer: ChatBotMessage | undefined,
) => {
  if (!isLocal(current) || textOf(current) !== textOf(copy)) return false;
  if (isBot(currentAnswer) && copyAnswer)
    return identityOf(currentAnswer!) === identityOf(copyAnswer);
  // An answer may be missing, for example after a lost response. Then two questions are the same if their times
  // are close.
  const difference = new Date(copy.created_at).getTime() - new Date(current.created_at).getTime();
  return Math.abs(difference) < MAX_CLOCK_DIFFERENCE_MS;
};

/**
 * Compares the messages on the screen with the server's history. In the result, `current` has the messages on
 * the screen, with the server's ids. `fetched` has the messages that only the history contains.
 */
export const reconcileMessages = (current: ChatBotMessage[], history: ChatBotMessage[]) => {
  const known = new Set(current.map(identityOf));
  const localIndexes = current.flatMap((message, index) => (isLocal(message) ? [index] : []));
  const reconciled = new Map<number, ChatBotMessage[]>();
  const fetched: ChatBotMessage[] = [];

  history.forEach((copy, index) => {
    const identity = identityOf(copy);
    // Skips duplicates: a message that is sent between two requests shifts the pages, so that they overlap.
    if (known.has(identity)) return;
    known.add(identity);

    const answer = isBot(history[index - 1]) ? history[index - 1] : undefined;
    const localIndex =
      copy.role === 'user'
        ? localIndexes.find(
            (at) =>
              !reconciled.has(at) && isSameQuestion(current[at], current[at - 1], copy, answer),
          )
        : undefined;
    if (localIndex === undefined) {
      fetched.push(copy);
      return;
    }
    const { id, created_at } = copy;
    const question = { ...current[localIndex], id, created_at };
    // After a lost response, the answer is only in the server's history. Moves it from there to its question on
    // the screen.
    const isAnswerNew = !!answer && fetched.at(-1) === answer;
    if (isAnswerNew) fetched.pop();
    reconciled.set(localIndex, isAnswerNew ? [answer, question] : [question]);
  });

  if (!reconciled.size) return { current, fetched };
  return {
    current: current.flatMap((message, index) => reconciled.get(index) ?? [message]),
    fetched,
  };
};
