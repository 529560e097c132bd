import { screen, waitFor } from '@testing-library/react-native';
import { TabRoute } from '../navigation/routes';
import { openApp } from '../testing';

const usual = ['Account', 'Talk to us', 'Sound effects'];

test.each([
  ['maria, who plays the game,', 'maria', ['Student information', ...usual], true],
  ['linh, who does not yet,', 'linh', usual, true],
  ['ana, who is here for free,', 'ana', ['Student information', ...usual], false],
  ['tessa, who works here,', 'tessa', ['Student information', ...usual, 'Tools'], true],
])('the list of %s has its sections', async (_, as, sections, hasTour) => {
  await openApp({ as, at: [TabRoute.PROFILE_STACK] });
  const isThere = () =>
    ['Student information', ...usual, 'Tools'].filter((name) =>
      screen.queryByRole('header', { name }),
    );
  await waitFor(() => expect(isThere()).toEqual(sections));
  expect(!!screen.queryByRole('button', { name: 'Platform tour' })).toBe(hasTour);
});
