import type { School } from '../../../school/school';
import {
  ProgressRoute,
  ProgressTabRoute,
  RootRoute,
  TabRoute,
  ToolsRoute,
} from '../../navigation/routes';
import { testLines } from './table';
import {
  all,
  countReviews,
  goBack,
  open,
  press,
  refresh,
  see,
  WEB_PAGE,
  write,
  type Line,
  type Step,
} from './visit';

const notifications = open([TabRoute.NOTIFICATIONS]);
const progress = (tab: string) => open([TabRoute.PROGRESS_STACK, ProgressRoute.PROGRESS_TABS, tab]);
const tool = (name: string) => open([RootRoute.TOOLS, name]);

/** Leaves one notification, so that it is on the list's first page, and no award lies above it. */
const notify =
  (title: string) =>
  ({ world }: School) => {
    const { notifications } = world.prod;
    const one = notifications.find((it) => it.title === title)!;
    notifications.splice(0, notifications.length, { ...one, points: undefined, badges: undefined });
  };

/** An award is off the list once it was opened. */
const awardTwice = (school: School) => {
  notify('You have earned a badge')(school);
  const { notifications } = school.world.prod;
  const award = { ...notifications[0], points: 40, badges: 'unit-finisher' };
  notifications.splice(0, 1, award, { ...award, id: award.id + 1 });
};
const AWARD = /^You've just earned/;
const openAward = press(/You have earned a badge/);

/** What shows is pulled for something newer, and must not pass for that. */
const pull = (reach: Step, change: (school: School) => void, works: Line['works']): Line => ({
  reach,
  step: async (app) => {
    change(app.school);
    await refresh(app);
  },
  works,
});

/** What students read in the tabs and the tools. */
testLines(
  {
    'the home that is pulled': pull(
      see(/^ ?14 %/),
      ({ world }) => world.prod.students[0].lessons.set(2023, 'COMPLETE'),
      /^ ?1[5-9] %/,
    ),
    'the notifications that are pulled': pull(
      notifications,
      ({ world }) => {
        world.prod.notifications.find(({ id }) => id === 5009)!.title = 'This has just arrived.';
      },
      'This has just arrived.',
    ),
    "the teachers' feedback that is pulled": pull(
      progress(ProgressTabRoute.FEEDBACK_LIST),
      ({ world }) => {
        for (const { response } of world.prod.feedbackRequests)
          if (response) response.text = 'This has just arrived.';
      },
      'This has just arrived.',
    ),
    'the progress that is pulled': pull(
      progress(ProgressTabRoute.PROGRESS),
      ({ world }) => {
        world.prod.students[0].streak.days = 77;
      },
      '77',
    ),
    'a notification': {
      prepare: notify('New idioms'),
      reach: notifications,
      step: press(/New idioms/),
      works: /^Three fresh idioms/,
    },
    "a teacher's answer": {
      prepare: notify('Your teacher has answered'),
      reach: notifications,
      step: press(/Your teacher has answered/),
      works: 'Suggested next lesson',
      // Its title stands alone then.
      spared: /liveclassfeedbacks/,
    },
    'the survey about a class': {
      prepare: notify('How was your class?'),
      reach: notifications,
      step: press(/How was your class\?/),
      works: "I didn't like it",
    },
    'an award': {
      prepare: awardTwice,
      reach: notifications,
      step: openAward,
      // Its points do without the badges, which the game shows too.
      says: AWARD,
      again: all(goBack, openAward),
      works: /^Discover your new badges/,
    },
    'the review in the store': {
      // Nobody waits for it.
      spared: /^/,
      prepare: awardTwice,
      reach: all(notifications, openAward),
      step: goBack,
      again: all(openAward, see(AWARD), goBack),
      works: () => countReviews() > 0,
    },
    'the progress': {
      step: progress(ProgressTabRoute.PROGRESS),
      works: 'Your level tests',
      // Their part is simply not there, as before the first test.
      spared: /level-tests/,
      again: refresh,
    },
    'the certificates': { step: progress(ProgressTabRoute.CERTIFICATES), works: 'Share' },
    'a certificate to share': {
      reach: progress(ProgressTabRoute.CERTIFICATES),
      step: press('Share'),
      works: 'Certificate of level 1',
    },
    "the teachers' feedback": {
      step: progress(ProgressTabRoute.FEEDBACK_LIST),
      works: /^You ordered for the whole table/,
    },
    'the game': { step: open([TabRoute.GAMIFICATION_STACK]), works: 'Weekly badges' },
    'a badge': {
      // Its name and picture do without the story about it.
      says: /Compass|Suitcase|Balloon|Lighthouse/,
      reach: open([TabRoute.GAMIFICATION_STACK]),
      step: press(/Compass|Suitcase|Balloon|Lighthouse/),
      works: /always points|got their wheels|first passengers|has its own light/,
    },
    'the chat': { step: open([RootRoute.CHAT_BOT]), works: 'Write in English' },
    'a word in the dictionary': {
      reach: tool(ToolsRoute.DICTIONARY),
      step: write('Type an English word', 'journey'),
      works: /An act of traveling/,
    },
    "the dictionary's suggestions": {
      reach: tool(ToolsRoute.DICTIONARY),
      step: write('Type an English word', 'jurney'),
      works: 'journey',
      // The word is said to be missing without them too.
      spared: /matches/,
    },
    'a translation': {
      reach: all(tool(ToolsRoute.TRANSLATOR), press(/^To:/), press('Spanish')),
      step: all(write('Type what you want to translate', 'Good morning'), press('Translate')),
      works: 'Buenos días',
    },
    'the grammar guide': { step: tool(ToolsRoute.GRAMMAR_GUIDE), works: 'Present perfect' },
    'the check of a text': {
      reach: tool(ToolsRoute.WRITING),
      step: all(write('Write something in English', 'I saw teh cat.'), press('Check my text')),
      works: 'teh → the',
    },
    'the test preparation': { step: tool(ToolsRoute.TEST_PREP), works: WEB_PAGE },
  },
  ['another record'],
);
