import { AppState } from 'react-native';

let covers = 0;

export const isCovered = () => covers > 0;

/**
 * For questions, pickers and players over the app, until `closed` settles. Android tells of each as
 * if the student had left.
 */
export const coverApp = <Answer>(closed: Promise<Answer>) => {
  covers += 1;
  const end = () => {
    covers -= 1;
  };
  closed.then(end, end);
  return closed;
};

/** For players that don't tell when they close. */
export const coverUntilReturn = () =>
  coverApp(
    new Promise<void>((resolve) => {
      const changes = AppState.addEventListener('change', (state) => {
        if (state !== 'active') return;
        changes.remove();
        resolve();
      });
    }),
  );
