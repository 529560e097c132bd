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

const mockKept = new Map<string, string>();
jest.mock('../fast-storage', () => ({
  fastStorage: {
    getString: (key: string) => mockKept.get(key),
    set: (key: string, value: string) => mockKept.set(key, value),
  },
}));

/** Starts the app anew, as the system says by a push, and gives what opens. */
const startBy = (identifier: string) => {
  mockInitial = push(identifier);
  const opened: (string | undefined)[] = [];
  jest.isolateModules(() => {
    const { listenToPushes }: typeof import('./push') = require('./push');
    listenToPushes(({ body }) => opened.push(body));
  });
  return opened;
};

test('a push that started the app opens once, also when the system starts it again by it', () => {
  const opened = startBy('first');
  mockTap(push('second'));
  expect(opened).toEqual(['first', 'second']);
  expect(startBy('first')).toEqual([]);
  expect(startBy('third')).toEqual(['third']);
});
