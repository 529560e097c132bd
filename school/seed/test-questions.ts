import type { Choice } from '../pages/choice-practice';

export const testQuestions: Choice[] = [
  ['By the time we arrived, the film ___.', 'had started', 'has started', 'was starting', 'starts'],
  ["I'm looking forward to ___ you.", 'seeing', 'see', 'saw', 'be seen by'],
  ['The meeting was put ___ until Friday.', 'off', 'on', 'out', 'down'],
  ['Hardly ___ sat down when the phone rang.', 'had I', 'I had', 'did I', 'have I'],
  [
    'She is one of the ___ people I know.',
    'most generous',
    'more generous',
    'generousest',
    'generous',
  ],
  ['He apologised ___ being late.', 'for', 'of', 'to', 'about to'],
  ['If I had known, I ___ you.', 'would have told', 'would tell', 'had told', 'will tell'],
  ['The results were better ___ expected.', 'than', 'as', 'that', 'from'],
  [
    'You can borrow the car ___ you drive carefully.',
    'as long as',
    'as far as',
    'as well as',
    'as if',
  ],
  ['There has been a sharp ___ in prices.', 'rise', 'raise', 'arise', 'rising up'],
];
