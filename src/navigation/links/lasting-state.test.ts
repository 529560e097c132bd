import { lastingState } from './lasting-state';

type Level = [name: string, ...inner: Level[]];

/** Each name opens the stack of those after it. */
const stateOf = (routes: Level[], type = 'stack'): Parameters<typeof lastingState>[0] => ({
  type,
  index: routes.length - 1,
  routes: routes.map(([name, ...inner]) => ({
    name,
    ...(inner.length && { state: stateOf(inner, name === 'Tab' ? 'tab' : 'stack') }),
  })),
});

test.each<[string, Level[], string]>([
  ['a lesson', [['Tab'], ['Activities', ['UnitIndex'], ['LessonPlayer']]], 'LessonPlayer'],
  ['an exam', [['Tab'], ['EolExam']], 'Tab'],
  ['a practice whose key has gone', [['Tab'], ['Activities', ['Pronunciation']]], 'Tab'],
  [
    'a series',
    [['Tab'], ['PrivateClasses', ['PrivateClassHome'], ['PrivateClassTrack']]],
    'PrivateClassHome',
  ],
  [
    'a dialog in a tab',
    [['Tab', ['HomeStack'], ['ProfileStack', ['AskATeacher']]]],
    'ProfileStack',
  ],
])('after %s a reload opens the last screen that can be', (_, routes, expected) => {
  let state = lastingState(stateOf(routes));
  let name;
  while (state) {
    const route: (typeof state)['routes'][number] = state.routes[state.index!];
    name = route.name;
    state = route.state;
  }
  expect(name).toBe(expected);
});
