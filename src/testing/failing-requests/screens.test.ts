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
  countReviews,
  goBack,
  open,
  press,
  refresh,
  see,
  sequence,
  WEB_PAGE,
  write,
  type Line,
  type Step,
} from './visit';

const notifications = open([TabRoute.NOTIFICATIONS]);
const progress = (tab: string) => open([TabRoute.PROGRESS_STACK, ProgressRoute.PROGRESS_TABS, tab]);
const tool = (name: string) => open([RootRoute.TOOLS, name]);

/**
 * Keeps only the notification with this title, so that it is on the first page. Removes its points and badges,
 * because their announcement would cover the notification.
 */
const notify =
  (title: string) =>
  ({ db }: School) => {
    const { notifications } = db.prod;
    const one = notifications.find((notification) => notification.title === title)!;
    notifications.splice(0, notifications.length, { ...one, points: undefined, badges: undefined });
  };

/**
 * Adds two copies of an award. The first one leaves the list when it is opened, so a retry opens the second
 * one.
 */
const awardTwice = (school: School) => {
  notify('You have earned a badge')(school);
  const { notifications } = school.db.prod;
  const award = { ...notifications[0], points: 40, badges: 'unit-finisher' };
  notifications.splice(0, 1, award, { ...award, id: award.id + 1 });
};
const AWARD = /^You've just earned/;
const openAward = press(/You have earned a badge/);

/** Pulls to refresh after the server's data has changed. If the refresh fails, the app must show an error. */
const pull = (reach: Step, change: (school: School) => void, works: Line['works']): Line => ({
  reach,
  step: async (app) => {
    change(app.school);
    await refresh(app);
  },
  works,
});

testLines(
  {
    'pull-to-refresh of the home': pull(
      see(/^ ?14 %/),
      ({ db }) => db.prod.students[0].lessons.set(2023, 'COMPLETE'),
      /^ ?1[5-9] %/,
    ),
    'pull-to-refresh of the notifications': pull(
      notifications,
      ({ db }) => {
        db.prod.notifications.find(({ id }) => id === 5009)!.title = 'This has just arrived.';
      },
      'This has just arrived.',
    ),
    "pull-to-refresh of the teachers' feedback": pull(
      progress(ProgressTabRoute.FEEDBACK_LIST),
      ({ db }) => {
        for (const { response } of db.prod.feedbackRequests)
          if (response) response.text = 'This has just arrived.';
      },
      'This has just arrived.',
    ),
    'pull-to-refresh of the progress': pull(
      progress(ProgressTabRoute.PROGRESS),
      ({ db }) => {
        db.prod.students[0].streak.days = 77;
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
      // If the teacher's answer fails to load, the screen shows only the title, without an error.
      silentRequests: /liveclassfeedbacks/,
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
      // If the badges fail to load, the screen shows only the points instead of an error.
      errorText: AWARD,
      again: sequence(goBack, openAward),
      works: /^Discover your new badges/,
    },
    'the review in the store': {
      // The app shows no error, because the student doesn't expect the dialog that asks for a store review.
      silentRequests: /^/,
      prepare: awardTwice,
      reach: sequence(notifications, openAward),
      step: goBack,
      again: sequence(openAward, see(AWARD), goBack),
      works: () => countReviews() > 0,
    },
    'the progress': {
      step: progress(ProgressTabRoute.PROGRESS),
      works: 'Your level tests',
      // The section for test results is hidden if the student has none, and also if they fail to load.
      silentRequests: /level-tests/,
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
      // If the badge's story fails to load, the screen shows only the name and the image instead of an error.
      errorText: /Compass|Suitcase|Balloon|Lighthouse/,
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
      // If the suggestions fail to load, the screen only says that the word wasn't found.
      silentRequests: /matches/,
    },
    'a translation': {
      reach: sequence(tool(ToolsRoute.TRANSLATOR), press(/^To:/), press('Spanish')),
      step: sequence(write('Type what you want to translate', 'Good morning'), press('Translate')),
      works: 'Buenos días',
    },
    'the grammar guide': { step: tool(ToolsRoute.GRAMMAR_GUIDE), works: 'Present perfect' },
    'the check of a text': {
      reach: tool(ToolsRoute.WRITING),
      step: sequence(write('Write something in English', 'I saw teh cat.'), press('Check my text')),
      works: 'teh → the',
    },
    'the test preparation': { step: tool(ToolsRoute.TEST_PREP), works: WEB_PAGE },
  },
  ['an unexpected record'],
);
