import { Linking } from 'react-native';

const mockStorage = new Map<string, boolean>();
jest.mock('../fast-storage', () => ({
  fastStorage: {
    getBoolean: (key: string) => mockStorage.get(key),
    set: (key: string, value: boolean) => mockStorage.set(key, value),
    delete: (key: string) => mockStorage.delete(key),
  },
}));
jest.mock('expo', () => ({ reloadAppAsync: async () => {} }));

const LINK = 'talkvane://progress';

/** Loads the app's code again, as a restart does. */
const start = () => {
  let code!: typeof import('.');
  jest.isolateModules(() => {
    code = require('.');
  });
  return code;
};

test('the link that started the app is opened for one student, not for the next', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(LINK);
  let code = start();
  expect(await code.getStartingLink(false)).toBe(LINK);
  await code.restartApp();
  code = start();
  expect(await code.getStartingLink(false)).toBe(LINK);
  expect(await code.getStartingLink(true)).toBe(LINK);
  for (const isSignedIn of [false, true]) {
    await code.restartApp();
    code = start();
    expect(await code.getStartingLink(isSignedIn)).toBeNull();
  }
  // The system has killed the app, and the student taps the same link again.
  expect(await start().getStartingLink(true)).toBe(LINK);
});
