import { testLines } from './table';
import { all, comeBack, refresh, type Line } from './visit';

/** A part of the home, from the start of the app on. */
const part = (atStart: RegExp, works: Line['works'], more: Partial<Line> = {}): Line => ({
  atStart,
  works,
  step: all(refresh, comeBack),
  ...more,
});
/** It tells of no failure: it keeps its place, and fills it when the answer comes after all. */
const quiet = { spared: /^/ };

/** What the home shows, part by part. */
testLines(
  {
    'the lessons': part(/^GET courses.*\/lessons$/, /Part 3/),
    'the older lessons': part(/^GET courses.*\/lessons$/, /Part 4/, { as: 'linh' }),
    'the progress in the level': part(/\/progresses$/, /14 ?%/, quiet),
    'the league': part(/^GET gamification/, /YOUR POSITION/i, quiet),
    'the group classes': part(/^GET webapp.*\/liveclasses/, 'Sign up', {
      ...quiet,
      step: refresh,
    }),
    'the private class': part(/liveclasslesson/, 'Small talk', quiet),
    'the fields of work': part(/\/person-tags$/, 'Add a field'),
    'the practice': part(/\/immersions$/, /Ship or sheep/, quiet),
    'the bonus for friends': part(/\/referral-metadata$/, /500\.00 MXN/, {
      ...quiet,
      // What says "Close" there closes the offer itself.
      again: refresh,
    }),
  },
  ['another record'],
);
