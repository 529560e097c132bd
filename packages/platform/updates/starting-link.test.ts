import { Linking } from 'react-native';

const mockKept = new Map<string, boolean>();
jest.mock('../fast-storage', () => ({
  fastStorage: {
    getBoolean: (key: string) => mockKept.get(key),
    set: (key: string, value: boolean) => mockKept.set(key, value),
    delete: (key: string) => mockKept.delete(key),
  },
}));
jest.mock('expo', () => ({ reloadAppAsync: async () => {} }));

const LINK = 'talkvane://progress';

/** The app's code from the top, in a process that the link has started. */
const start = () => {
  let code!: typeof import('.');
  jest.isolateModules(() => {
    code = require('.');
  });
  return code;
};

test('the link that started the app leads one student there, not the next', async () => {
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
  // The system ended the app; the same link was tapped once more.
  expect(await start().getStartingLink(true)).toBe(LINK);
});
