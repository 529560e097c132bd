import { fireEvent, screen } from '@testing-library/react-native';
import { RootRoute, TabRoute, ToolsRoute } from '../navigation/routes';
import { openApp } from '../testing';

test.each([
  ['maria', true],
  // Linh lives in Vietnam, where the translator isn't offered.
  ['linh', false],
])('the toolbox of %s opens a tool, and offers the translator: %s', async (as, hasTranslator) => {
  const { currentRoutes } = await openApp({ as, at: [TabRoute.TOOL_BOX_STACK] });
  const dictionary = await screen.findByRole('button', { name: 'Dictionary' });
  expect(!!screen.queryByRole('button', { name: 'Translator' })).toBe(hasTranslator);
  fireEvent.press(dictionary);
  expect(currentRoutes().slice(-2)).toEqual([RootRoute.TOOLS, ToolsRoute.DICTIONARY]);
});
