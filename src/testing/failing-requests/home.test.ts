import { testLines } from './table';
import { sequence, refresh, resumeApp, type Line } from './visit';

/** Creates a test line for a section of the home. Its requests already fail at app start. */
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
      // Refreshes before any other attempt. Otherwise, `recover` would press the banner's own "Close" button,
      // as if it closed an error message.
      again: refresh,
    }),
  },
  ['an unexpected record'],
);
