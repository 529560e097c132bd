import { identityOf, type ChatBotMessage } from './message';

/** The school's clock and the device's are seldom further apart. */
const SAME_QUESTION_MS = 5 * 60_000;

const isBot = (message?: ChatBotMessage) => message?.role === 'bot';
/** Browsers send line breaks as two characters, and the school keeps them. */
const textOf = ({ message }: ChatBotMessage) => `${message}`.replace(/\r\n?/g, '\n');
const wasMadeHere = ({ created_at }: ChatBotMessage) => created_at instanceof Date;

/** Whether the school's copy of a question can be the one that was written here. */
const isSameQuestion = (
  held: ChatBotMessage,
  heldAnswer: ChatBotMessage | undefined,
  copy: ChatBotMessage,
  copyAnswer: ChatBotMessage | undefined,
) => {
  if (!wasMadeHere(held) || textOf(held) !== textOf(copy)) return false;
  if (isBot(heldAnswer) && copyAnswer) return identityOf(heldAnswer!) === identityOf(copyAnswer);
  // An answer is missing: it got lost on the way, or the history was read before there was one.
  const apart = new Date(copy.created_at).getTime() - new Date(held.created_at).getTime();
  return Math.abs(apart) < SAME_QUESTION_MS;
};

/**
 * Finds the messages of this visit in the history that the school sends later. They keep their place
 * and their identity on the screen and learn the school's id; an answer that got lost is put in
 * front of its question. `fetched` is then what is not on the screen yet.
 */
export const recogniseMessages = (held: ChatBotMessage[], history: ChatBotMessage[]) => {
  const known = new Set(held.map(identityOf));
  const unknown = held.flatMap((message, index) => (wasMadeHere(message) ? [index] : []));
  const adopted = new Map<number, ChatBotMessage[]>();
  const fetched: ChatBotMessage[] = [];

  history.forEach((copy, index) => {
    const identity = identityOf(copy);
    // Pages overlap when something was written between two requests.
    if (known.has(identity)) return;
    known.add(identity);

    const answer = isBot(history[index - 1]) ? history[index - 1] : undefined;
    const place =
      copy.role === 'user'
        ? unknown.find(
            (at) => !adopted.has(at) && isSameQuestion(held[at], held[at - 1], copy, answer),
          )
        : undefined;
    if (place === undefined) {
      fetched.push(copy);
      return;
    }
    const { id, created_at } = copy;
    const question = { ...held[place], id, created_at };
    const isAnswerNew = !!answer && fetched.at(-1) === answer;
    if (isAnswerNew) fetched.pop();
    adopted.set(place, isAnswerNew ? [answer, question] : [question]);
  });

  if (!adopted.size) return { held, fetched };
  return { held: held.flatMap((message, index) => adopted.get(index) ?? [message]), fetched };
};
