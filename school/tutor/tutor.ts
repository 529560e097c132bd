import { answerQuestion } from './asked';
import { correct } from './corrections';
import { starters, topics, type Topic } from './topics';

export type Talk = {
  firstName: string;
  levelNum: number;
  /** The tutor's messages so far, newest last. */
  said: string[];
};

const EASY_UP_TO = 2;
const isEasy = ({ levelNum }: Talk) => levelNum <= EASY_UP_TO;
const levelOf = (talk: Talk) => (isEasy(talk) ? 'easy' : 'full');

/** Chooses an option that isn't in the tutor's last 12 messages, if there is one. */
const choose = (options: string[], { said }: Talk) => {
  const lately = said.slice(-12).join('\n');
  const fresh = options.filter((option) => !lately.includes(option));
  const left = fresh.length ? fresh : options;
  return left[said.length % left.length];
};

const otherLanguage =
  /\b(hola|gracias|quiero|tengo|estoy|porque|pero|cómo|qué|muy|olá|obrigad[oa]|você|não|estou|quero|merhaba|te[sş]ekkür\w*|nas[ıi]l\w*|istiyorum|evet|çok|için|değil)\b/giu;

const isOtherLanguage = (text: string) => {
  const words = text.match(/\p{L}+/gu)?.length ?? 0;
  const foreign = text.match(otherLanguage)?.length ?? 0;
  return foreign > 0 && foreign >= words / 4;
};

const topicOf = (text: string) => Object.values(topics).find(({ words }) => words.test(text));

/** The topic of the tutor's last question, because a short answer names none. */
const topicOfTalk = ({ said }: Talk) => {
  const last = said.at(-1) ?? '';
  return Object.values(topics).find(({ questions }) =>
    [...questions.easy, ...questions.full].some((question) => last.includes(question)),
  );
};

const askNextQuestion = (topic: Topic | undefined, talk: Talk) =>
  choose((topic ?? topics.time).questions[levelOf(talk)], talk);

const continueTalk = (text: string, talk: Talk) => {
  const short =
    /^(yes|yeah|yep|no|nope|ok|okay|sure|maybe|a little|not really)\b[\s\S]{0,12}$/i.exec(text);
  if (short) {
    const isNo = /^no/i.test(short[1]);
    return isEasy(talk)
      ? `${isNo ? 'No?' : 'Good!'} Tell me more: why${isNo ? ' not' : ''}? Start with "Because …".`
      : `${isNo ? 'Fair enough.' : 'I thought so.'} What makes you say that? Give me one example.`;
  }
  const topic = topicOf(text);
  if (topic) return `${choose(topic.reactions, talk)} ${askNextQuestion(topic, talk)}`;
  if (/\?\s*$/.test(text)) {
    return isEasy(talk)
      ? `Good question! I don’t know. What do you think, ${talk.firstName}?`
      : `Good question, ${talk.firstName}. I would like to hear your view first: what do you think, and why?`;
  }
  return `${choose(['I see!', 'Thank you for telling me.', 'Interesting!'], talk)} ${askNextQuestion(topicOfTalk(talk), talk)}`;
};

/** The tutor's reply: a correction if the student made a mistake, then an answer or a question. */
export const reply = (text: string, talk: Talk) => {
  if (!/\p{L}/u.test(text)) {
    return 'Can you say that in words? One short sentence is enough.';
  }
  if (isOtherLanguage(text)) {
    return 'I think I understand you, but let’s try it in English. Easy words are fine! If you miss one, ask me: "How do you say … in English?"';
  }
  if (/^\s*(hi|hello|hey|good (?:morning|afternoon|evening))\b[\s\S]{0,12}$/i.test(text)) {
    return `Hello, ${talk.firstName}! ${askNextQuestion(undefined, talk)}`;
  }
  const mended = correct(text);
  const next = answerQuestion(text, isEasy(talk)) ?? continueTalk(mended?.better ?? text, talk);
  if (!mended) return next;
  const opening = choose(['Almost!', 'I understand you.', 'Good try!'], talk);
  return `${opening} We say: "${mended.better}" ${mended.why} ${next}`;
};

/** Suggestions for the student's next message. */
export const hintsFor = (talk: Talk) =>
  talk.said.length
    ? (topicOfTalk(talk) ?? topics.learning).ideas[levelOf(talk)]
    : starters[levelOf(talk)];

/** Replaces speech recognition: returns a sentence that fits into the conversation, whatever was said. */
export const hear = (talk: Talk) => {
  const ideas = talk.said.length ? hintsFor(talk) : ['Hello! How are you?'];
  return ideas[talk.said.length % ideas.length];
};

/** The tutor's pause before a reply in milliseconds. Longer replies take longer. */
export const pauseFor = (answer: string) => Math.min(700 + 8 * answer.length, 2500);
