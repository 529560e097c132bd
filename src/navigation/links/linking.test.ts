import { linkingConfig, pathFromState } from './linking';

type State = Parameters<typeof pathFromState>[0];

const resolve = (path: string) =>
  linkingConfig.getStateFromPath!(path, linkingConfig.config) as State | undefined;

/** Returns the route names of each navigator, the outermost navigator first. The focused route comes last. */
const levels = (state: State | undefined): string[] =>
  state
    ? [state.routes.map(({ name }) => name).join(' '), ...levels(state.routes.at(-1)?.state)]
    : [];

const ROOT = ['InitialCheck', 'Root'];

test.each([
  ['/game/rules', [...ROOT, 'Tab GameRules']],
  ['/profile', [...ROOT, 'Tab', 'HomeStack ProfileStack']],
  ['/profile/tour', [...ROOT, 'Tab', 'HomeStack ProfileStack', 'Profile PlatformTour']],
  ['/progress', [...ROOT, 'Tab', 'HomeStack ProgressStack']],
  ['/game', [...ROOT, 'Tab', 'HomeStack GamificationStack']],
  ['/', ['InitialCheck']],
  ['/LoginStack', []],
  ['/elsewhere', []],
])('the link %s opens its screen, which has the same URL in browsers', (path, expected) => {
  const state = resolve(path);
  expect(levels(state)).toEqual(expected);
  if (state) expect(pathFromState(state)).toBe(path);
});

test('query parameters of a link are ignored', () => {
  expect(JSON.stringify(resolve('/game/rules?section=x&url=https://evil.example'))).not.toMatch(
    /params|evil/,
  );
});

test("routes without a link don't appear in the URL", () => {
  const web = { name: 'WebView', params: { url: 'https://x.example', onClose: () => {} } };
  const root = { routes: [{ name: 'Root', state: { routes: [{ name: 'Tab' }, web] } }] };
  expect(pathFromState({ routes: [{ name: 'InitialCheck', state: root }] })).toBe('/');
  expect(
    pathFromState({
      routes: [{ name: 'LoginStack', state: { routes: [{ name: 'LoginError' }] } }],
    }),
  ).toBe('/');
});
