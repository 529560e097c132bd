import { testLines } from './table';
import { refresh, resumeApp, sequence, type Line } from './visit';

/** Returns the test data for a section of the home. The section's requests already fail when the app starts. */
const section = (atStart: RegExp, works: Line['works'], more: Partial<Line> = {}): Line => ({
  atStart,
  works,
  step: sequence(refresh, resumeApp),
  ...more,
});
/** Some sections show no error message. Their area stays empty until a retry succeeds. */
const silent = { silentRequests: /^/ };

testLines(
  {
    'the lessons': section(/^GET courses.*\/lessons$/, /Part 3/),
    'the older lessons': section(/^GET courses.*\/lessons$/, /Part 4/, { as: 'linh' }),
    'the progress in the level': section(/\/progresses$/, /14 ?%/, silent),
    'the league': section(/^GET gamification/, /YOUR POSITION/i, silent),
    'the group classes': section(/^GET webapp.*\/liveclasses/, 'Sign up', {
      ...silent,
      step: refresh,
    }),
    'the private class': section(/liveclasslesson/, 'Small talk', silent),
    'the fields of work': section(/\/person-tags$/, 'Add a field'),
    'the practice': section(/\/immersions$/, /Ship or sheep/, silent),
    'the bonus for friends': section(/\/referral-metadata$/, /500\.00 MXN/, {
      ...silent,
      // Makes `recover` refresh the home first. Otherwise, it would press "Close", and the banner would
      // disappear.
      again: refresh,
    }),
  },
  ['an unexpected record'],
);
