import { answerQuestion } from './answers';
import { correct } from './corrections';
import { starters, topics, type Topic } from './topics';

export type TutorContext = {
  firstName: string;
  levelNum: number;
  /** The tutor's messages so far, newest last. */
  tutorMessages: string[];
};

const EASY_UP_TO = 2;
const isEasy = ({ levelNum }: TutorContext) => levelNum <= EASY_UP_TO;
const difficultyOf = (context: TutorContext) => (isEasy(context) ? 'easy' : 'full');

/** Chooses an option that isn't in the tutor's last 12 messages, if there is one. */
const choose = (options: string[], { tutorMessages }: TutorContext) => {
  const recentTexts = tutorMessages.slice(-12).join('\n');
  const fresh = options.filter((option) => !recentTexts.includes(option));
  const left = fresh.length ? fresh : options;
  return left[tutorMessages.length % left.length];
};

const otherLanguage =
  /\b(hola|gracias|quiero|tengo|estoy|porque|pero|cómo|qué|muy|olá|obrigad[oa]|você|não|estou|quero|merhaba|te[sş]ekkür\w*|nas[ıi]l\w*|istiyorum|evet|çok|için|değil)\b/giu;

const isOtherLanguage = (text: string) => {
  const words = text.match(/\p{L}+/gu)?.length ?? 0;
  const foreign = text.match(otherLanguage)?.length ?? 0;
  return foreign > 0 && foreign >= words / 4;
};

const topicOf = (text: string) => Object.values(topics).find(({ keywords }) => keywords.test(text));

/** The topic of the tutor's last question. Used after short answers, which mention no topic. */
const lastTopic = ({ tutorMessages }: TutorContext) => {
  const last = tutorMessages.at(-1) ?? '';
  return Object.values(topics).find(({ questions }) =>
    [...questions.easy, ...questions.full].some((question) => last.includes(question)),
  );
};

const askNextQuestion = (topic: Topic | undefined, context: TutorContext) =>
  choose((topic ?? topics.time).questions[difficultyOf(context)], context);

const continueConversation = (text: string, context: TutorContext) => {
  const short =
    /^(yes|yeah|yep|no|nope|ok|okay|sure|maybe|a little|not really)\b[\s\S]{0,12}$/i.exec(text);
  if (short) {
    const isNo = /^no/i.test(short[1]);
    return isEasy(context)
      ? `${isNo ? 'No?' : 'Good!'} Tell me more: why${isNo ? ' not' : ''}? Start with "Because …".`
      : `${isNo ? 'Fair enough.' : 'I thought so.'} What makes you say that? Give me one example.`;
  }
  const topic = topicOf(text);
  if (topic) return `${choose(topic.reactions, context)} ${askNextQuestion(topic, context)}`;
  if (/\?\s*$/.test(text)) {
    return isEasy(context)
      ? `Good question! I don’t know. What do you think, ${context.firstName}?`
      : `Good question, ${context.firstName}. I would like to hear your view first: what do you think, and why?`;
  }
  return `${choose(['I see!', 'Thank you for telling me.', 'Interesting!'], context)} ${askNextQuestion(lastTopic(context), context)}`;
};

/** The tutor's reply: a correction if the student made a mistake, then an answer or a question. */
export const reply = (text: string, context: TutorContext) => {
  if (!/\p{L}/u.test(text)) {
    return 'Can you say that in words? One short sentence is enough.';
  }
  if (isOtherLanguage(text)) {
    return 'I think I understand you, but let’s try it in English. Easy words are fine! If you miss one, ask me: "How do you say … in English?"';
  }
  if (/^\s*(hi|hello|hey|good (?:morning|afternoon|evening))\b[\s\S]{0,12}$/i.test(text)) {
    return `Hello, ${context.firstName}! ${askNextQuestion(undefined, context)}`;
  }
  const correction = correct(text);
  const next =
    answerQuestion(text, isEasy(context)) ??
    continueConversation(correction?.better ?? text, context);
  if (!correction) return next;
  const opening = choose(['Almost!', 'I understand you.', 'Good try!'], context);
  return `${opening} We say: "${correction.better}" ${correction.why} ${next}`;
};

/** Suggestions for the student's next message. */
export const hintsFor = (context: TutorContext) =>
  context.tutorMessages.length
    ? (lastTopic(context) ?? topics.learning).hints[difficultyOf(context)]
    : starters[difficultyOf(context)];

/** Replaces speech recognition: returns a sentence that fits into the conversation, whatever was said. */
export const transcribe = (context: TutorContext) => {
  const hints = context.tutorMessages.length ? hintsFor(context) : ['Hello! How are you?'];
  return hints[context.tutorMessages.length % hints.length];
};

/** The tutor's pause before a reply in milliseconds. Longer replies take longer. */
export const pauseFor = (answer: string) => Math.min(700 + 8 * answer.length, 2500);
