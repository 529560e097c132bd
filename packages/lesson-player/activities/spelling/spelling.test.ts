import { countTry, isSpeltRight } from './spelling';

test.each([
  ['  Apple ', true],
  ['aple', false],
  ['appple', false],
  ['', false],
])('"%s" for apple is right: %s', (typed, isRight) => {
  expect(isSpeltRight(typed, 'apple')).toBe(isRight);
});

test.each([
  [undefined, 2],
  [1, 1],
  [5, 2],
])(
  'with maxHints %s the hint comes after %s wrong tries and the count starts anew',
  (max, when) => {
    let state = { tries: 0, hasHint: false };
    for (let count = 1; count <= when; count++) {
      expect(state.hasHint).toBe(false);
      state = countTry(state.tries, max);
    }
    expect(state).toEqual({ tries: 0, hasHint: true });
  },
);
