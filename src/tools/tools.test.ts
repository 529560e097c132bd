import { ToolsRoute } from './routes';
import { getToolsByCountryCode } from './tools';

test.each([
  ['vn', false],
  ['VN', true],
  [undefined, true],
])('a student in %s is offered the translator: %s', (country, isOffered) => {
  const routes = getToolsByCountryCode(country).map(({ route }) => route);
  expect(routes.includes(ToolsRoute.TRANSLATOR)).toBe(isOffered);
  expect(routes).toHaveLength(isOffered ? 5 : 4);
});
