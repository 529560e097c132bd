import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { connectToSchool } from '../../../school/testing';
import { holdResponses, openApp } from '../../testing';
import { ActivitiesRoute } from '../routes';

test('the list of slides can be opened once the lesson has loaded, and leads to its slides', async () => {
  const school = connectToSchool();
  school.db.prod.bookmarks.set('1004/2054', 2);
  const { currentRoutes } = await openApp({ as: 'linh', school });
  const release = holdResponses(school, '/lesson/slides');
  fireEvent.press(await screen.findByRole('button', { name: /Part 4/ }));
  await waitFor(() => expect(currentRoutes()).toContain(ActivitiesRoute.LESSON));
  expect(screen.queryByRole('button', { name: 'Slides' })).toBeNull();
  await act(async () => release());
  fireEvent.press(await screen.findByRole('button', { name: 'Slides' }));
  fireEvent.press(await screen.findByText('1. Title'));
  await screen.findByText('1 / 12');
});
