import type { NotificationResponse } from 'expo-notifications';

const push = (identifier: string) =>
  ({
    notification: { request: { identifier, content: { body: identifier, data: {} } } },
  }) as unknown as NotificationResponse;

let mockInitial: NotificationResponse;
let mockTap: (response: NotificationResponse) => void;
jest.mock('expo-notifications', () => ({
  setNotificationHandler: () => {},
  addNotificationReceivedListener: () => {},
  addNotificationResponseReceivedListener: (listener: typeof mockTap) => (mockTap = listener),
  getLastNotificationResponse: () => mockInitial,
}));

const mockStorage = new Map<string, string>();
jest.mock('../fast-storage', () => ({
  fastStorage: {
    getString: (key: string) => mockStorage.get(key),
    set: (key: string, value: string) => mockStorage.set(key, value),
  },
}));

/** Starts the app as if the student had tapped a push. Returns the pushes that the app opens. */
const startWithPush = (identifier: string) => {
  mockInitial = push(identifier);
  const opened: (string | undefined)[] = [];
  jest.isolateModules(() => {
    const { listenToPushes }: typeof import('./push') = require('./push');
    listenToPushes(({ body }) => opened.push(body));
  });
  return opened;
};

test('a push that started the app opens once, even if the system reports it again at the next start', () => {
  const opened = startWithPush('first');
  mockTap(push('second'));
  expect(opened).toEqual(['first', 'second']);
  expect(startWithPush('first')).toEqual([]);
  expect(startWithPush('third')).toEqual(['third']);
});
