import {
  ActivitiesRoute,
  HomeRoute,
  MyCoachRoute,
  PrivateClassRoute,
  RootRoute,
  TabRoute,
} from '../../navigation/routes';
import { open, press, WEB_PAGE, type Line } from './visit';

/** Lessons, classes, and what leads to them. */
export const learning: Record<string, Line> = {
  'the units': {
    step: open([RootRoute.ACTIVITIES, ActivitiesRoute.UNIT_INDEX]),
    works: /^Level 2/,
  },
  'a lesson': { step: press(/Part 3/), works: '0 / 8' },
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
  "the student's private classes": {
    step: open([RootRoute.ACTIVITIES, ActivitiesRoute.PRIVATE_CLASSES_LESSONS]),
    works: 'Feedback',
  },
  "a private teacher's feedback": {
    reach: open([RootRoute.ACTIVITIES, ActivitiesRoute.PRIVATE_CLASSES_LESSONS]),
    step: press('Feedback'),
    works: /Great work on the weather words/,
  },
  'the platform tour': { step: press('Start the tour'), works: /next tour begins in|Continue/ },
  'the coaches': {
    as: 'omar',
    step: open([RootRoute.MY_COACH, MyCoachRoute.MY_COACH]),
    works: 'Book a session',
  },
};
