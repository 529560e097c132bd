import { countTry } from './spelling';

test.each([
  [undefined, 2],
  [1, 1],
  [5, 2],
])(
  'with maxHints %s, the hint appears after %s wrong tries, and the count restarts',
  (max, when) => {
    let state = { tries: 0, hasHint: false };
    for (let count = 1; count <= when; count++) {
      expect(state.hasHint).toBe(false);
      state = countTry(state.tries, max);
    }
    expect(state).toEqual({ tries: 0, hasHint: true });
  },
);
