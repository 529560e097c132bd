import { fireEvent, screen } from '@testing-library/react-native';
import { RootRoute, TabRoute, ToolsRoute } from '../navigation/routes';
import { openApp } from '../testing';

test.each([
  ['maria', true],
  // The translator isn't offered in Vietnam.
  ['linh', false],
])('the tools of %s open, with the translator among them: %s', async (as, hasTranslator) => {
  const { place } = await openApp({ as, at: [TabRoute.TOOL_BOX_STACK] });
  const dictionary = await screen.findByRole('button', { name: 'Dictionary' });
  expect(!!screen.queryByRole('button', { name: 'Translator' })).toBe(hasTranslator);
  fireEvent.press(dictionary);
  expect(place().slice(-2)).toEqual([RootRoute.TOOLS, ToolsRoute.DICTIONARY]);
});
