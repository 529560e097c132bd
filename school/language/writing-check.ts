import { misspellings } from '../seed/misspellings';

type Rule = {
  find: RegExp;
  /** What to write instead, best first; none when it is right after all. */
  suggest: (match: string, ...groups: string[]) => string[];
};

const always =
  (replacement: string): Rule['suggest'] =>
  () => [replacement];

const thirdPerson = (verb: string) => {
  if (verb === 'have') return 'has';
  if (/[^aeiou]y$/.test(verb)) return verb.replace(/y$/, 'ies');
  return /(s|sh|ch|x|o)$/.test(verb) ? `${verb}es` : `${verb}s`;
};

const verbs =
  'go|have|do|like|live|work|want|need|eat|drink|play|speak|read|write|love|know|think|come|make|take|study|watch|help|feel|sleep|walk|run|teach|learn|travel|buy|say|get';
/** After these the verb stays as it is: "does she like", "let it go". */
const helpers =
  "does|did|doesn't|didn't|can|could|will|would|should|must|might|may|let|make|makes|made|and|to";
const past: Record<string, string> = {
  went: 'go',
  had: 'have',
  saw: 'see',
  ate: 'eat',
  came: 'come',
  made: 'make',
  took: 'take',
  bought: 'buy',
  knew: 'know',
  said: 'say',
  got: 'get',
  wrote: 'write',
  drank: 'drink',
  found: 'find',
  liked: 'like',
  wanted: 'want',
  worked: 'work',
  played: 'play',
};
const countable = 'friends|people|books|students|children|questions|days|hours|things|cars|apples';

const rules: Rule[] = [
  { find: /\b(\w+)(\s+)\1\b/gi, suggest: (_, word) => (/^(had|that)$/i.test(word) ? [] : [word]) },
  { find: /\bi\b(?=['\s,.!?]|$)/g, suggest: always('I') },
  {
    find: /\ba(?=\s+([aeio]\w*|hour|honest|u(?!ni|se|su)\w+)\b)/gi,
    suggest: (a, next) => (/^(one|once|euro|european)$/i.test(next) ? [] : [`${a}n`]),
  },
  {
    find: /\ban(?=\s+([bcdfgjklmnpqrstvwxyz]\w*|h(?!our|onest|eir)\w+|uni\w+|us(?:e|u)\w*)\b)/gi,
    suggest: (an) => [an.slice(0, -1)],
  },
  {
    find: new RegExp(`(?<=(?<!\\b(?:${helpers})\\s+)\\b(?:he|she|it)\\s+)(${verbs})\\b`, 'gi'),
    suggest: (verb) => [thirdPerson(verb)],
  },
  { find: /(?<=\b(?:he|she|it)\s+)don't\b/gi, suggest: always("doesn't") },
  { find: /(?<=\b(?:I|you|we|they)\s+)doesn't\b/gi, suggest: always("don't") },
  { find: /(?<=\b(?:you|we|they|people)\s+)is\b/gi, suggest: always('are') },
  { find: /(?<=\b(?:you|we|they|people)\s+)was\b/gi, suggest: always('were') },
  { find: /(?<=(?<!\band\s+)\bI\s+)(?:is|are)\b/gi, suggest: always('am') },
  {
    find: new RegExp(
      `(?<=\\b(?:didn't|did not|did (?:you|he|she|it|we|they|I))\\s+)(${Object.keys(past).join('|')})\\b`,
      'gi',
    ),
    suggest: (verb) => [past[verb.toLowerCase()]],
  },
  { find: new RegExp(`\\bmuch(?=\\s+(?:${countable})\\b)`, 'gi'), suggest: always('many') },
  { find: /\bmany(?=\s+(?:money|time|water|work|information)\b)/gi, suggest: always('much') },
  {
    find: /\bmore (better|bigger|cheaper|easier|faster|happier|older|smaller|younger)\b/gi,
    suggest: (_, word) => [word],
  },
  { find: /\b(?:am|is|are) agree\b/gi, suggest: always('agree') },
  { find: /\bdiscuss about\b/gi, suggest: always('discuss') },
  { find: /\bdepends? (?:of|from)\b/gi, suggest: (found) => [found.replace(/\w+$/, 'on')] },
  { find: /\bmarried with\b/gi, suggest: always('married to') },
  { find: /\b(explain|say) me\b/gi, suggest: (_, verb) => [`${verb} to me`] },
  {
    find: /\bsince(?=\s+(?:\w+|\d+)\s+(?:days|weeks|months|years|hours)\b)/gi,
    suggest: always('for'),
  },
  { find: /\b(could|should|would) of\b/gi, suggest: (_, verb) => [`${verb} have`, `${verb}'ve`] },
  {
    find: /\b(enjoy|finish) to (\w+)\b/gi,
    suggest: (_, verb, next) => [`${verb} ${gerund(next)}`],
  },
  { find: /\b(can|must|should|will) to\b/gi, suggest: (_, verb) => [verb] },
  {
    find: /\bI have (\d+) years(?: old)?\b(?! (?:of|in|to|left)\b)/gi,
    suggest: (_, age) => [`I am ${age} years old`],
  },
  { find: /\bgood in(?=\s+(?:English|maths|sports?|tennis)\b)/gi, suggest: always('good at') },
  {
    find: /[\p{L}']+/gu,
    suggest: (word) => {
      const isKnown = Object.hasOwn(misspellings, word.toLowerCase());
      const right = isKnown ? misspellings[word.toLowerCase()] : word;
      // Names of days and languages are wrong only in small letters.
      return right.toLowerCase() === word.toLowerCase() && /^\p{Lu}/u.test(word) ? [] : [right];
    },
  },
  { find: /(?<=^|[.!?]\s+)\p{Ll}[\p{L}']*/gu, suggest: (word) => [capital(word)] },
];

const gerund = (verb: string) => `${verb.replace(/([^e])e$/, '$1')}ing`;
const capital = (word: string) => word[0].toUpperCase() + word.slice(1);

/** Finds what students most often get wrong; positions count UTF-16 units, the last one included. */
export const checkWriting = (text: string) => {
  const found = rules.flatMap(({ find, suggest }) =>
    [...text.matchAll(find)].flatMap((match) => {
      const [mistake, ...groups] = match;
      const startsSentence = /(^|[.!?]\s+)$/.test(text.slice(0, match.index));
      const suggestions = suggest(mistake, ...groups).map((one) =>
        startsSentence || /^\p{Lu}/u.test(mistake) ? capital(one) : one,
      );
      if (!suggestions.length || suggestions[0] === mistake) return [];
      return [{ mistake, from: match.index, to: match.index + mistake.length - 1, suggestions }];
    }),
  );
  let end = -1;
  return found
    .sort((a, b) => a.from - b.from)
    .filter(({ from, to }) => {
      if (from <= end) return false;
      end = to;
      return true;
    })
    .map(({ mistake, from, to, suggestions }) => ({
      mistakeText: mistake,
      mistakeTextFromIndex: from,
      mistakeTextToIndex: to,
      suggestions: { suggestion: suggestions.map((one) => ({ text: one })) },
    }));
};
