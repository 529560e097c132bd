import { videoLessons } from '@talkvane/platform';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { videoItems } from '../../../school/seed/practice/videos';
import { connectToSchool } from '../../../school/testing';
import { queueStorage } from '../../offline-queue/queue-storage';
import { openApp } from '../../testing';

// A fake video player. Like the real one, it only starts for students who are signed in to the provider.
jest.mock('../../../packages/platform/video-lessons', () => {
  const web = jest.requireActual('../../../packages/platform/video-lessons/index.web');
  const startPlayerWithDialogId = jest.fn(web.videoLessons.isActivityComplete);
  return { ...web, videoLessons: { ...web.videoLessons, startPlayerWithDialogId } };
});

test('business videos join the other videos when the feature flags arrive late', async () => {
  const school = connectToSchool();
  const path = '/lp2-kravel-webapp/configurations';
  school.plan({ service: 'webapp', path, status: 503, times: Infinity });
  await openApp({ as: 'maria', school });
  const excluded = () =>
    school.requests
      .filter(({ query }) => query.courseContentTypes === 'VIDEOS' && !query.includedTopics)
      .map(({ query }) => query.excludedTopics);
  await waitFor(() => expect(excluded().at(-1)).toContain('Business'));
  school.planned.length = 0;
  await waitFor(() => expect(excluded().at(-1)).toBe(''));
});

test('phones don’t show videos if their build has no video player', async () => {
  const { videoLessons: ofPhones } = jest.requireActual<{ videoLessons: typeof videoLessons }>(
    '../../../packages/platform/video-lessons/index',
  );
  const areInBuild = jest.spyOn(videoLessons, 'areInBuild');
  areInBuild.mockImplementation(ofPhones.areInBuild);
  const school = connectToSchool();
  await openApp({ as: 'maria', school });
  // On the home, this section comes after the videos. If the app showed videos, it would have requested them
  // by now.
  await screen.findByText('English for your job');
  const requestedTypes = school.requests.map(({ query }) => query.courseContentTypes);
  expect(requestedTypes).toContain('IDIOMS');
  expect(requestedTypes).not.toContain('VIDEOS');
  areInBuild.mockRestore();
});

test('pressing a video that has no valid id shows an error', async () => {
  const sent = jest.replaceProperty(videoItems[0], 'mediaData', 'my-street');
  await openApp({ as: 'maria' });
  fireEvent.press(await screen.findByRole('button', { name: /My street/ }));
  await screen.findByText(/^That didn't work/);
  sent.restore();
});

test('videos open again after the session with their provider has expired', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const school = connectToSchool();
  await openApp({ as: 'maria', school });
  const { videoTokens } = school.db.prod;
  await waitFor(() => expect(videoTokens.size).toBeGreaterThan(0));
  const starts = jest.mocked(videoLessons.startPlayerWithDialogId);
  const start = starts.getMockImplementation()!;
  const opened = jest.fn();
  starts.mockImplementation((id) => start(id).then(opened));
  // The provider's token expires twice: before the app signs in to the provider, and before the player
  // starts.
  videoTokens.clear();
  starts.mockImplementationOnce((id) => {
    videoTokens.clear();
    return start(id);
  });
  await waitFor(() => {
    fireEvent.press(screen.getByRole('button', { name: /My street/ }));
    expect(opened).toHaveBeenCalled();
  });
  expect(starts).toHaveBeenCalledTimes(2);
});

test('a watched video is stored on the device before its player closes', async () => {
  const { school } = await openApp({ as: 'maria' });
  school.db.prod.watchedVideos.add(`1001/${videoItems[0].mediaData}`);
  fireEvent.press(await screen.findByRole('button', { name: /My street/ }));
  const { id } = videoItems[0];
  await waitFor(async () =>
    expect(await queueStorage.list(1001)).toMatchObject([{ type: 'Practice', id }]),
  );
});
