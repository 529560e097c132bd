import type { School } from '../../../school/school';
import {
  ActivitiesRoute,
  HomeRoute,
  MyCoachRoute,
  PrivateClassRoute,
  ProgressRoute,
  ProgressTabRoute,
  RootRoute,
  TabRoute,
  ToolsRoute,
} from '../../navigation/routes';
import { all, open, press, WEB_PAGE, write, type Line } from './visit';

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

/** What students read. */
export const screens: Record<string, Line> = {
  'a notification': {
    prepare: notify('New idioms'),
    reach: notifications,
    step: press(/New idioms/),
    works: 'Close',
  },
  "a teacher's answer": {
    prepare: notify('Your teacher has answered'),
    reach: notifications,
    step: press(/Your teacher has answered/),
    works: 'Suggested next lesson',
  },
  'the survey about a class': {
    prepare: notify('How was your class?'),
    reach: notifications,
    step: press(/How was your class\?/),
    works: "I didn't like it",
  },
  'the progress': {
    step: progress(ProgressTabRoute.PROGRESS),
    works: 'Your level tests',
  },
  'the certificates': { step: progress(ProgressTabRoute.CERTIFICATES), works: 'Share' },
  'a certificate to share': {
    reach: progress(ProgressTabRoute.CERTIFICATES),
    step: press('Share'),
    works: 'Certificate of level 1',
  },
  "the teachers' feedback": {
    step: progress(ProgressTabRoute.FEEDBACK_LIST),
    works: /^A lovely text/,
  },
  'the game': { step: open([TabRoute.GAMIFICATION_STACK]), works: 'Weekly badges' },
  'a badge': {
    // Its name and picture do without the story about it.
    says: /Compass|Suitcase|Balloon|Lighthouse/,
    reach: open([TabRoute.GAMIFICATION_STACK]),
    step: press(/Compass|Suitcase|Balloon|Lighthouse/),
    works: /compass always points|suitcase|balloon|lighthouse/i,
  },
  'a word in the dictionary': {
    reach: tool(ToolsRoute.DICTIONARY),
    step: write('Type an English word', 'journey'),
    works: /An act of travelling/,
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
  'the units': {
    step: open([RootRoute.ACTIVITIES, ActivitiesRoute.UNIT_INDEX]),
    works: /^Level 2/,
  },
  'an older lesson': { as: 'linh', step: press(/Part 4/), works: '1 / 12' },
  'an expression': { step: press(/A piece of cake/), works: 'Start' },
  'a piece of news': { step: press(/Small libraries/), works: '0 / 2' },
  'an exercise of pronunciation': { step: press(/Ship or sheep/), works: WEB_PAGE },
  'the fields of work': {
    step: open([TabRoute.HOME_STACK, HomeRoute.INDUSTRY_SELECTOR]),
    works: 'Tourism',
  },
  "the week's classes": {
    says: /^There are no live classes/,
    step: press("This week's classes"),
    works: /^(Mon|Tues|Wednes|Thurs|Fri|Satur|Sun)day \d/,
  },
  'the topics of private classes': {
    step: open([RootRoute.PRIVATE_CLASSES, PrivateClassRoute.HOME]),
    works: /The job interview/,
  },
  'a topic of private classes': {
    reach: open([RootRoute.PRIVATE_CLASSES, PrivateClassRoute.HOME]),
    step: press(/The job interview/),
    works: 'What you will learn',
  },
  "a private teacher's feedback": {
    reach: open([RootRoute.ACTIVITIES, ActivitiesRoute.PRIVATE_CLASSES_LESSONS]),
    step: press('Feedback'),
    works: /Great work on the weather words/,
  },
  'the coaches': {
    as: 'omar',
    step: open([RootRoute.MY_COACH, MyCoachRoute.MY_COACH]),
    works: 'Book a session',
  },
};
