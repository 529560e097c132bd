import { phrases } from '../seed/phrases';

type Answer = {
  question: RegExp;
  answer: (found: RegExpExecArray, isEasy: boolean) => string | undefined;
};

const meanings: Record<string, string> = {
  awkward: 'a little embarrassing or not comfortable: "an awkward silence"',
  although: 'it is like "but", at the start: "Although it rained, we went out"',
  actually: 'in fact. It doesn’t mean "now": "Actually, I am from Peru"',
  borrow: 'to take something for a short time and give it back',
  lend: 'to give something for a short time: I lend, you borrow',
  deadline: 'the last moment for finishing something',
  schedule: 'a plan that says when things happen',
  available: 'free, or ready for use: "Are you available on Friday?"',
  improve: 'to become better, or to make something better',
  currently: 'now, at this time',
  eventually: 'in the end, after some time. It doesn’t mean "maybe"',
  reliable: 'you can trust that it, or he, will do the job',
  luggage: 'the bags that you take on a trip. It has no plural',
  appointment: 'a fixed time to see a doctor, a client or somebody at work',
};

const differences: { both: [RegExp, RegExp]; answer: string }[] = [
  {
    both: [/\bsince\b/i, /\bfor\b/i],
    answer:
      '"For" tells how long: for two years. "Since" tells when it began: since 2022. How long have you lived in your city?',
  },
  {
    both: [/\bmake\b/i, /\bdo\b/i],
    answer:
      'We "make" something new: a cake, a plan, a mistake. We "do" work: homework, the dishes, sport. What did you do today, and what did you make?',
  },
  {
    both: [/\bsay\b/i, /\btell\b/i],
    answer:
      'We "say" something, and we "tell" somebody: "She said hello" but "She told me a story". What did a friend tell you this week?',
  },
  {
    both: [/\bmuch\b/i, /\bmany\b/i],
    answer:
      '"Many" is for things that you can count: many books. "Much" is for the rest: much water, much time. How many cups of coffee do you drink?',
  },
  {
    both: [/\bborrow\b/i, /\blend\b/i],
    answer: 'I lend you my pen, and you borrow it from me. What would you never lend to a friend?',
  },
  {
    both: [/\b(past simple|went|did)\b/i, /\b(present perfect|have been|gone)\b/i],
    answer:
      'With a finished time we use the past: "I went to Rome in May." When only the experience counts, the present perfect: "I have been to Rome." Which countries have you been to?',
  },
];

/** Questions that the tutor can answer. The tutor uses the first entry that matches and returns an answer. */
const answers: Answer[] = [
  {
    question: /how (?:do|can|would) (?:you|i|we) say ["“']?(.+?)["”']?(?: in english)?\s*\?*$/i,
    answer: ([, asked]) => {
      const wanted = asked.trim().toLowerCase();
      const phrase = phrases.find(({ es, pt, tr }) => [es, pt, tr].includes(wanted));
      return phrase
        ? `We say "${phrase.en}". Can you put it into a sentence for me?`
        : `I am not sure about "${asked.trim()}". Can you describe it in easy words? That is good practice, too.`;
    },
  },
  {
    question:
      /what(?: does|'s| is) (?:the )?(?:meaning of )?["“']?([a-z' -]+?)["”']?(?: means?)?\s*\?*$/i,
    answer: ([, asked]) => {
      const word = asked.trim().toLowerCase();
      return Object.hasOwn(meanings, word)
        ? `"${word}" means ${meanings[word]}. Try it: write me one sentence with "${word}".`
        : undefined;
    },
  },
  {
    question: /\bdifference\b|\bwhen do (?:i|we|you) (?:use|say)\b|^\W*\w+\W+or\W+\w+\W*$/i,
    answer: ({ input }) =>
      differences.find(({ both }) => both.every((word) => word.test(input)))?.answer,
  },
  {
    question:
      /\b(practi[cs]e|role ?play|pretend)\b.*\binterview\b|^(?:an? )?(?:job )?interview\W*$/i,
    answer: (_, isEasy) =>
      isEasy
        ? 'Good idea! I am the boss now. Hello! What is your name, and what can you do well?'
        : 'Let’s do it. I am the interviewer: Thank you for coming today. Could you tell me a little about yourself and why you want this job?',
  },
  {
    question: /\b(practi[cs]e|role ?play|pretend)\b.*\b(caf[eé]|restaurant|order\w*)\b/i,
    answer: () => 'Welcome to the Blue Cup! I am your waiter. What would you like to drink?',
  },
  {
    question: /\b(practi[cs]e|role ?play|pretend)\b.*\bhotel\b/i,
    answer: () => 'Good evening, and welcome to our hotel. Do you have a reservation?',
  },
  {
    question: /\b(what(?:'s| is) your name|who are you)\b/i,
    answer: () => 'I am Zorlan, your English tutor. And what do your friends call you?',
  },
  {
    question: /\bare you (?:a )?(robot|human|real|person|machine|ai)\b/i,
    answer: () =>
      'I am a program, so I never get tired of questions. What would you like to practice today?',
  },
  {
    question: /\bhow old are you\b|\bwhere (?:are you from|do you live)\b/i,
    answer: () =>
      'I live in your phone, and I have stopped counting my birthdays. And you? Where are you from?',
  },
  {
    question: /\b(?:what(?:'s| is) your favou?rite|do you like) ([a-z ]+?)\s*\?/i,
    answer: ([, what], isEasy) =>
      isEasy
        ? `I am a program, so I only read about it. And you? Tell me about ${what} in your life.`
        : `I only know ${what} from what students tell me, and they don’t agree! What would you say?`,
  },
  {
    question: /\bhow are you(?: today| doing)?\s*(?:[?!.]|$)/i,
    answer: (_, isEasy) =>
      isEasy
        ? 'I am fine, thank you! And you? How is your day?'
        : 'Very well, thank you! How has your day been so far?',
  },
  {
    question: /\b(thanks|thank you)\b/i,
    answer: () => 'You are welcome! Shall we go on, or do you have another question?',
  },
  {
    question: /^(bye|goodbye|see you|good night)\b/i,
    answer: () => 'Goodbye! You did well today. Tell me next time: what did you do in between?',
  },
  {
    question:
      /\b(i don(?:'|’)?t (?:understand|know)|help me|what should i (?:say|write)|repeat)\b/i,
    answer: () =>
      'No problem! Start small: write one sentence about your day. For example: "Today I drank coffee with a friend." What did you do?',
  },
  {
    question: /\b(can|could) (?:we|you) talk about (.+?)\s*\??$/i,
    answer: ([, , subject]) => `Of course! What do you like most about ${subject}?`,
  },
];

export const answerQuestion = (text: string, isEasy: boolean) => {
  for (const { question, answer } of answers) {
    const found = question.exec(text);
    const reply = found && answer(found, isEasy);
    if (reply) return reply;
  }
  return undefined;
};
