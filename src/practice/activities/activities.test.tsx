import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { connectToSchool } from '../../../school/testing';
import { navigationRef } from '../../navigation/links/navigationRef';
import { ActivitiesRoute, RootRoute } from '../../navigation/routes';
import { openApp } from '../../testing';

const url = (q: string) => `https://learn.example/practice?q=${q}`;
const article = (title: string) => ({
  type: 'dailynews',
  slides: [
    { type: 'dailynewsarticle', title, article: '<p>Once.</p><script>bad()</script>' },
    {
      type: 'dailynewsmc',
      question: `Who is ${title}?`,
      answers: [
        { answer: 'Nobody', correct: 'no' },
        { answer: 'A fox', correct: 'yes' },
      ],
    },
  ],
});

const open = async (route: string, body: unknown, status = 200) => {
  const school = connectToSchool();
  school.plan({ service: 'slides', path: '/lp2-content-services-webapp/*', status, body });
  const reportActivityProgress = jest.fn();
  await openApp({
    as: 'maria',
    at: [RootRoute.ACTIVITIES, route],
    params: { item: { id: 1, title: 'Animals', url: url('x') }, reportActivityProgress },
    school,
  });
  return reportActivityProgress;
};
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const answer = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));
/** Whether the iOS swipe gesture can close the activity. */
const canSwipe = () => !screen.UNSAFE_queryAllByProps({ gestureEnabled: false }).length;
const leave = () => act(() => navigationRef.goBack());

test('an article is completed by its right answer, and the activity by its last article', async () => {
  const report = await open(ActivitiesRoute.DAILY_NEWS, [article('Rex'), article('Fox')]);
  await screen.findByText('0 / 2');
  expect(canSwipe()).toBe(true);
  for (const name of ['Rex', 'Fox']) {
    press(name);
    await screen.findByText('Once.');
    expect(screen.queryByText(/bad/)).toBeNull();
    answer('Nobody');
    answer('A fox');
    answer('A fox');
    if (name === 'Fox') {
      // The answer counts even if the student goes back at once.
      leave();
      break;
    }
    fireEvent.press(await screen.findByText('Go to the article list', {}, { timeout: 3000 }));
    // The iOS swipe gesture is disabled, because it would close the activity. The student would then lose the
    // articles completed so far.
    expect(canSwipe()).toBe(false);
    press('Close');
    fireEvent.press(await screen.findByText('Cancel'));
    await screen.findByText('1 / 2');
  }
  await screen.findByText('You completed', { exact: false });
  expect(canSwipe()).toBe(true);
  expect(report).not.toHaveBeenCalled();
  press('Continue');
  await waitFor(() => expect(report.mock.calls).toEqual([[true, expect.any(Number)]]));
});

test('Back leads from an article to the list, and closing the list reports the time', async () => {
  const report = await open(ActivitiesRoute.DAILY_NEWS, [article('Rex')]);
  fireEvent.press(await screen.findByRole('button', { name: 'Rex' }));
  await screen.findByText('Once.');
  leave();
  expect(report).not.toHaveBeenCalled();
  leave();
  expect(report.mock.calls).toEqual([[false, expect.any(Number)]]);
});

test('a student who only looks at the list reports nothing', async () => {
  const report = await open(ActivitiesRoute.DAILY_NEWS, [article('Rex')]);
  await screen.findByText('0 / 1');
  leave();
  expect(report).not.toHaveBeenCalled();
});

test.each([
  [200, null],
  [200, { slides: [] }],
  [500, {}],
])(
  'an expression that fails to load (%s %j) lets the student choose another one',
  async (status, body) => {
    await open(ActivitiesRoute.IDIOMS, body, status);
    expect(await screen.findByText('Try another one')).toBeTruthy();
  },
);
