import { videoLessons } from '@talkvane/platform';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { videoItems } from '../../../school/seed/practice/videos';
import { connectToSchool } from '../../../school/testing';
import { openApp } from '../../testing';
import { kept } from '../../unsent/kept';

// The player starts for whom the school knows, as the provider's own does.
jest.mock('../../../packages/platform/video-lessons', () => {
  const web = jest.requireActual('../../../packages/platform/video-lessons/index.web');
  const startPlayerWithDialogId = jest.fn(web.videoLessons.isActivityComplete);
  return { ...web, videoLessons: { ...web.videoLessons, startPlayerWithDialogId } };
});

test('videos about business join the others when the school’s switches arrive late', async () => {
  const school = connectToSchool();
  const path = '/lp2-kravel-webapp/configurations';
  school.plan({ service: 'webapp', path, status: 503, times: Infinity });
  await openApp({ as: 'maria', school });
  const excluded = () =>
    school.arrivals
      .filter(({ query }) => query.courseContentTypes === 'VIDEOS' && !query.includedTopics)
      .map(({ query }) => query.excludedTopics);
  await waitFor(() => expect(excluded().at(-1)).toContain('Business'));
  school.planned.length = 0;
  await waitFor(() => expect(excluded().at(-1)).toBe(''));
});

test('a phone draws no videos that its build can’t play', async () => {
  const { videoLessons: ofPhones } = jest.requireActual<{ videoLessons: typeof videoLessons }>(
    '../../../packages/platform/video-lessons/index',
  );
  const areInBuild = jest.spyOn(videoLessons, 'areInBuild');
  areInBuild.mockImplementation(ofPhones.areInBuild);
  const school = connectToSchool();
  await openApp({ as: 'maria', school });
  // They would stand above this.
  await screen.findByText('English for your job');
  const asked = school.arrivals.map(({ query }) => query.courseContentTypes);
  expect(asked).toContain('IDIOMS');
  expect(asked).not.toContain('VIDEOS');
  areInBuild.mockRestore();
});

test('a press on a video that the school sent without its number is told', async () => {
  const sent = jest.replaceProperty(videoItems[0], 'mediaData', 'my-street');
  await openApp({ as: 'maria' });
  fireEvent.press(await screen.findByRole('button', { name: /My street/ }));
  await screen.findByText(/^That didn't work/);
  sent.restore();
});

test('videos open again once the way in to their provider has run out', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const school = connectToSchool();
  await openApp({ as: 'maria', school });
  const { videoGuests } = school.world.prod;
  await waitFor(() => expect(videoGuests.size).toBeGreaterThan(0));
  const starts = jest.mocked(videoLessons.startPlayerWithDialogId);
  const start = starts.getMockImplementation()!;
  const opened = jest.fn();
  starts.mockImplementation((id) => start(id).then(opened));
  // Before the student is signed in there, and again after it.
  videoGuests.clear();
  starts.mockImplementationOnce((id) => {
    videoGuests.clear();
    return start(id);
  });
  await waitFor(() => {
    fireEvent.press(screen.getByRole('button', { name: /My street/ }));
    expect(opened).toHaveBeenCalled();
  });
  expect(starts).toHaveBeenCalledTimes(2);
});

test('the device keeps that a video was watched before its player closes', async () => {
  const { school } = await openApp({ as: 'maria' });
  school.world.prod.watched.add(`1001/${videoItems[0].mediaData}`);
  fireEvent.press(await screen.findByRole('button', { name: /My street/ }));
  const { id } = videoItems[0];
  await waitFor(async () =>
    expect(await kept.list(1001)).toMatchObject([{ type: 'Practice', id }]),
  );
});
