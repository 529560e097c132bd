import { restorableState } from './restorable-state';

type Level = [name: string, ...inner: Level[]];

/** Builds a navigation state from route names. The routes of a nested stack follow the name of its route. */
const stateOf = (routes: Level[], type = 'stack'): Parameters<typeof restorableState>[0] => ({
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
  ['a pronunciation practice', [['Tab'], ['Activities', ['Pronunciation']]], 'Tab'],
  [
    'a private class track',
    [['Tab'], ['PrivateClasses', ['PrivateClassHome'], ['PrivateClassTrack']]],
    'PrivateClassHome',
  ],
  [
    'a dialog in a tab',
    [['Tab', ['HomeStack'], ['ProfileStack', ['AskATeacher']]]],
    'ProfileStack',
  ],
])('a reload in %s opens the last screen that can be restored', (_, routes, expected) => {
  let state = restorableState(stateOf(routes));
  let name;
  while (state) {
    const route: (typeof state)['routes'][number] = state.routes[state.index!];
    name = route.name;
    state = route.state;
  }
  expect(name).toBe(expected);
});
