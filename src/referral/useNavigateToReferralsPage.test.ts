import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { connectToSchool } from '../../school/testing';
import { RootRoute } from '../navigation/routes';
import { holdResponses, openApp } from '../testing';

test('"Refer now" waits for the languages, which the URL of its page needs', async () => {
  const school = connectToSchool();
  const release = holdResponses(school, '/v1/languages/supported');
  const { currentRoutes } = await openApp({ as: 'maria', school });
  fireEvent.press(await screen.findByText('Refer now'));
  await new Promise((done) => setTimeout(done, 50));
  expect(screen.queryByText(/^That didn't work/)).toBeNull();
  release();
  await waitFor(() => expect(currentRoutes()).toContain(RootRoute.WEB_VIEW));
});
