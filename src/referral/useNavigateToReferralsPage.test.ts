import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { connectToSchool } from '../../school/testing';
import { RootRoute } from '../navigation/routes';
import { holdAnswers, openApp } from '../testing';

test('"Refer now" waits for what the address of its page is made with', async () => {
  const school = connectToSchool();
  const release = holdAnswers(school, '/v1/languages/supported');
  const { place } = await openApp({ as: 'maria', school });
  fireEvent.press(await screen.findByText('Refer now'));
  await new Promise((done) => setTimeout(done, 50));
  expect(screen.queryByText(/^That didn't work/)).toBeNull();
  release();
  await waitFor(() => expect(place()).toContain(RootRoute.WEB_VIEW));
});
