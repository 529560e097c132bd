import { testLines } from './table';
import { all, refresh, resumeApp, type Line } from './visit';

/** A section of the home. Its requests fail from the start of the app. */
const part = (atStart: RegExp, works: Line['works'], more: Partial<Line> = {}): Line => ({
  atStart,
  works,
  step: all(refresh, resumeApp),
  ...more,
});
/** For sections that show no error. They keep their space empty until a retry succeeds. */
const silent = { silentRequests: /^/ };

testLines(
  {
    'the lessons': part(/^GET courses.*\/lessons$/, /Part 3/),
    'the older lessons': part(/^GET courses.*\/lessons$/, /Part 4/, { as: 'linh' }),
    'the progress in the level': part(/\/progresses$/, /14 ?%/, silent),
    'the league': part(/^GET gamification/, /YOUR POSITION/i, silent),
    'the group classes': part(/^GET webapp.*\/liveclasses/, 'Sign up', {
      ...silent,
      step: refresh,
    }),
    'the private class': part(/liveclasslesson/, 'Small talk', silent),
    'the fields of work': part(/\/person-tags$/, 'Add a field'),
    'the practice': part(/\/immersions$/, /Ship or sheep/, silent),
    'the bonus for friends': part(/\/referral-metadata$/, /500\.00 MXN/, {
      ...silent,
      // Refreshes first, because the next attempt would press "Close", which closes the offer itself.
      again: refresh,
    }),
  },
  ['an unexpected record'],
);
