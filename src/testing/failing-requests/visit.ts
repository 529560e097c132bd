import { videoLessons } from '@talkvane/platform';
import { act, cleanup, fireEvent, screen } from '@testing-library/react-native';
import { requestReview } from 'expo-store-review';
import {
  ActivityIndicator,
  Alert,
  AppState,
  RefreshControl,
  StyleSheet,
  View,
  type ViewInstance,
} from 'react-native';
import type { School } from '../../../school/school';
import { connectToSchool } from '../../../school/testing';
import { navigationRef } from '../../navigation/links/navigationRef';
import { RootRoute, TabRoute } from '../../navigation/routes';
import '../../start/httpClient';
import { openApp } from '../openApp';
import { injectFailures, type InjectedFailure } from './failures';

// Simulates an app version that is new enough for all features. The remote config comes from the local
// school.
jest.mock('../../config/version', () => ({ version: '9.0.0' }));
jest.mock('../../../packages/platform/remote-config', () =>
  jest.requireActual('../../../packages/platform/remote-config/index.web'),
);
jest.mock('../../../packages/platform/microphone-permission', () => ({
  requestWebViewMicrophone: async () => 'granted',
}));
jest.mock('../../../packages/platform/recorder/recorder', () => jest.requireActual('../recorder'));
// A fake recording, which begins with the header of an M4A file.
jest.mock('../../../packages/chat-bot/protocol/recording-file', () => ({
  recordingFile: async () => new File(['\0\0\0\x18ftypM4A spoken'], 'audio_file.m4a'),
}));
jest.mock('expo-store-review', () => ({
  isAvailableAsync: async () => true,
  requestReview: jest.fn(async () => {}),
}));
// Fake players for video lessons and sounds, which always succeed.
jest.mock('../../../packages/platform/video-lessons', () => {
  const web = jest.requireActual('../../../packages/platform/video-lessons/index.web');
  const startPlayerWithDialogId = jest.fn(async () => {});
  return { ...web, videoLessons: { ...web.videoLessons, startPlayerWithDialogId } };
});
jest.mock('../../../packages/platform/audio-clip/audio-clip', () => ({
  openAudioClip: (_source: unknown, onStatus: (status: object) => void) => {
    const reportStatus = (isPlaying: boolean) =>
      onStatus({ isLoaded: true, isPlaying, positionMillis: 0, durationMillis: 60_000 });
    const loading = setTimeout(reportStatus, 10, false);
    return {
      play: async () => (reportStatus(true), true),
      pause: () => reportStatus(false),
      seek: () => {},
      setRate: () => {},
      close: () => clearTimeout(loading),
    };
  },
}));
jest.mock('expo-image-picker', () => ({
  requestMediaLibraryPermissionsAsync: async () => ({ status: 'granted' }),
  launchImageLibraryAsync: async () => ({
    assets: [
      {
        base64:
          'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
      },
    ],
  }),
  UIImagePickerPresentationStyle: {},
}));

export const studentNamed = ({ db }: School, name: string) =>
  db.prod.students.find(({ username }) => username === name)!;

// Tests import `openApp` from here, so that the mocks above are in place before the app's code loads.
export { openApp };

type App = Awaited<ReturnType<typeof openApp>>;
export type Step = (app: App) => Promise<unknown>;
type TextMatch = string | RegExp;

/** A test case: a screen or an action of the app whose requests fail. */
export type Line = {
  /** User name of the signed-in student. Maria by default, nobody for `null`. */
  as?: string | null;
  /** Changes the local school's data before the app starts. */
  prepare?: (school: School) => void;
  /** Opens the tested screen from the home. Requests only begin to fail after this step. */
  reach?: Step;
  /** Sends the requests. After a failure, the student repeats this step. */
  step: Step;
  /** The student's next attempt after a failure, if it differs from `step`. */
  again?: Step;
  /**
   * Matches the requests that fail while the app starts. Used for the sections of the home, where `step` only
   * retries these requests.
   */
  atStart?: RegExp;
  /** A text that shows only after success, or a check of the local school's data. */
  works: TextMatch | ((school: School) => boolean);
  /** Counts an effect, such as a booking. It must happen exactly once, even if the student retries. */
  countEffects?: (school: School) => number;
  /** A text that counts as the error message, if the screen has no real one. */
  errorText?: TextMatch;
  /** Requests that may fail without an error message. */
  silentRequests?: RegExp;
};

export const inviteToTour = ({ db }: School) => {
  db.prod.students[0].showPlatformTourBanner = true;
};

/** Used instead of an expected text when the app shows a web page, because tests can't read its texts. */
export const WEB_PAGE = 'WebView';

const isShown = (text: TextMatch) =>
  (text === WEB_PAGE && screen.UNSAFE_queryAllByType(WEB_PAGE as never).length > 0) ||
  screen.queryAllByText(text).length +
    screen.queryAllByLabelText(text).length +
    screen.queryAllByPlaceholderText(text).length >
    0;

const isDone = ({ works }: Line, school: School) =>
  typeof works === 'function' ? works(school) : isShown(works);

// Awaits `act` instead of returning its result, because that isn't a real promise: its `then` can't be chained.
const pause = async (ms: number) => {
  await act(() => new Promise<void>((done) => setTimeout(done, ms)));
};

const waitUntil = async (condition: () => boolean, ms: number) => {
  const deadline = Date.now() + ms;
  while (!condition()) {
    if (Date.now() > deadline) return false;
    await pause(25);
  }
  return true;
};

let timeout = 15_000;
const find = async <Found>(what: TextMatch, query: () => Found[], index = -1) => {
  await waitUntil(() => query().length > 0, timeout);
  const found = query().at(index);
  if (!found) throw new Error(`There is no "${what}": ${readScreen()}`);
  return found;
};

export const open =
  (names: string[], params?: object): Step =>
  ({ go }) =>
    // Ignores the error if the screen isn't open, because some screens close immediately if they fail to
    // load.
    go(names, params).catch(() => {});
/** Matches the roles of all pressable elements, because one query is faster than a query for each role. */
const PRESSABLE_ROLES = /^(button|radio|checkbox|menuitem|link)$/;
/** Whether the element can be pressed. A parent may prevent this, such as a slide that is still fading in. */
const canBePressed = (element: ReturnType<typeof screen.getByText>): boolean =>
  StyleSheet.flatten(element.props.style)?.pointerEvents !== 'none' &&
  (!element.parent || canBePressed(element.parent));
export const press =
  (name: TextMatch, index = -1): Step =>
  async () => {
    const query = () =>
      screen.queryAllByRole(PRESSABLE_ROLES, { name, disabled: false }).filter(canBePressed);
    fireEvent.press(await find(name, query, index));
  };
/** Waits until the text shows, but doesn't throw if it never does. */
export const see =
  (text: TextMatch): Step =>
  async () => {
    await waitUntil(() => isShown(text), timeout);
  };
export const write =
  (label: string, text: string): Step =>
  async () => {
    const field = () =>
      find(label, () => [
        ...screen.queryAllByLabelText(label),
        ...screen.queryAllByPlaceholderText(label),
      ]);
    // React Native calls both `onChange` and `onChangeText` when the student types.
    fireEvent(await field(), 'change', { nativeEvent: { text } });
    fireEvent.changeText(await field(), text);
    fireEvent(await field(), 'submitEditing', { nativeEvent: { text } });
  };
/** Selects an entry in the phone's native picker, which renders no texts in tests. */
export const pickOption =
  (label: RegExp): Step =>
  async () => {
    type Picker = { items?: { title?: string; value: string }[]; onChange?: (to: string) => void };
    const optionIn = ({ items }: Picker) =>
      Array.isArray(items) ? items.find(({ title }) => label.test(title ?? '')) : undefined;
    const picker = await find<{ props: Picker }>(label, () =>
      screen.UNSAFE_root.findAll(({ props }: { props: Picker }) => !!optionIn(props)),
    );
    await act(async () => picker.props.onChange?.(optionIn(picker.props)!.value));
  };
export const goBack: Step = async () => {
  await act(async () => navigationRef.goBack());
};
/** Pulls to refresh on the topmost screen that supports it. */
export const refresh: Step = async () => {
  const controls = screen.UNSAFE_getAllByType(RefreshControl);
  await act(async () => controls.at(-1)?.props.onRefresh());
};
export const countOpenedVideos = () =>
  jest.mocked(videoLessons.startPlayerWithDialogId).mock.calls.length;
export const countReviews = () => jest.mocked(requestReview).mock.calls.length;
/** Simulates leaving the app and returning to it. */
export const resumeApp: Step = async () => {
  await act(async () => {
    for (const [event, listener] of jest.mocked(AppState.addEventListener).mock.calls) {
      if (event === 'change') listener('active');
    }
  });
};
export const sequence =
  (...steps: Step[]): Step =>
  async (app) => {
    for (const step of steps) await step(app);
  };

const textsIn = (node: unknown): string[] => {
  if (typeof node === 'string') return [node];
  if (Array.isArray(node)) return node.flatMap(textsIn);
  const { children } = (node ?? {}) as { children?: unknown };
  return children ? [textsIn(children).join(' ')] : [];
};
const readScreen = () =>
  [...textsIn(screen.toJSON()), ...jest.mocked(Alert.alert).mock.calls.map(String)]
    .join(' ')
    .replace(/\s+/g, ' ');

/** Technical values that students must never see. */
const TECHNICAL_TEXT = /\b(undefined|NaN|Invalid Date)\b|\[object /;

type Props = Record<string, unknown>;
/**
 * Counts all matching elements, including containers. Testing Library's queries by role would skip containers.
 */
const countElements = (isOne: (props: Props) => boolean) =>
  screen.UNSAFE_root.findAll(
    ({ type, props }: { type: unknown; props: Props }) => typeof type === 'string' && isOne(props),
  ).length;
const roleOf = ({ role, accessibilityRole }: Props) => role ?? accessibilityRole;

const countBusy = () =>
  countElements((props) => props['aria-busy'] === true) +
  screen.UNSAFE_queryAllByType(ActivityIndicator).filter(({ props }) => props.animating !== false)
    .length;
const countMessages = () =>
  countElements((props) => roleOf(props) === 'alert') +
  screen.queryAllByText(/^(try|ask) again$/i).length +
  jest.mocked(Alert.alert).mock.calls.length;

const RealDate = Date;
/**
 * Starts the clock of the app and the school at 12:01 UTC, because screens depend on the time of day. At
 * 12:01, the sign-up for classes is open, no platform tour is running, and the day isn't about to end.
 */
const setClockToMorning = () => {
  const offset = new RealDate().setUTCHours(12, 1, 0) - RealDate.now();
  // Doesn't use Jest's fake clock, which would fall behind the real time while the app is busy.
  globalThis.Date = new Proxy(RealDate, {
    construct: (target, values, self) =>
      Reflect.construct(target, values.length ? values : [target.now() + offset], self) as Date,
    get: (target, key) =>
      key === 'now' ? () => target.now() + offset : (Reflect.get(target, key) as unknown),
  });
};

/** Starts the app, and opens the place where the test's `step` begins. */
const start = async (
  { as = 'maria', prepare, reach, atStart }: Line,
  failure?: InjectedFailure,
) => {
  cleanup();
  // Waits for the requests that screens send while they close. They must still reach the previous test's
  // school.
  await new Promise((done) => setTimeout(done, 200));
  // Clears the mocks, because their recorded calls would keep the apps of all earlier tests in memory.
  jest.clearAllMocks();
  setClockToMorning();
  jest.spyOn(Alert, 'alert').mockReset();
  // Gives all elements a fake position and size, because menus measure the element next to which they open.
  jest
    .mocked((View as unknown as { prototype: ViewInstance }).prototype.measureInWindow)
    .mockImplementation((onStatus) => onStatus(0, 100, 300, 80));
  const school = connectToSchool();
  delete school.db.prod.device.remoteValues.lfaProductId;
  prepare?.(school);
  const { requestNames, state } = injectFailures();
  if (atStart && failure) state.failure = { only: atStart, ...failure };
  const app = await openApp({ as: as ?? undefined, school });
  const waitUntilIdle = async () => {
    let calm = 0;
    await waitUntil(() => (calm = state.open ? 0 : calm + 1) > 4, 5000);
  };
  if (atStart) return { app, school, requestNames, state };
  await waitUntilIdle();
  await reach?.(app);
  await waitUntilIdle();
  requestNames.clear();
  return { app, school, requestNames, state };
};

/** Runs the steps of a `Line` while all requests succeed. Returns the names of the requests. */
export const visit = async (line: Line) => {
  timeout = 15_000;
  const { app, school, requestNames, state } = await start(line);
  if (!line.atStart) {
    if (isDone(line, school)) throw new Error(`"${line.works}" shows before the step`);
    await line.step(app);
  }
  if (!(await waitUntil(() => isDone(line, school), timeout))) {
    throw new Error(`It didn't work: ${readScreen()}`);
  }
  await waitUntil(() => !state.open, 5000);
  if (line.countEffects) expect(line.countEffects(school)).toBe(1);
  return [...requestNames].filter((name) => line.atStart?.test(name) ?? true);
};

/** The app may retry for 14 seconds before it shows an error. On a busy machine, this can take longer. */
const ATTEMPT_TIMEOUT_MS = 60_000;

/**
 * Runs a test case while its requests fail. Then lets all requests succeed, and checks that the student can
 * recover.
 */
export const runWithFailures = async (line: Line, failure: InjectedFailure) => {
  timeout = 15_000;
  const { app, school, state } = await start(line, failure);
  const before = line.atStart
    ? { busy: 0, messages: 0 }
    : { busy: countBusy(), messages: countMessages() };
  state.failure ??= failure;
  if (!line.atStart) await line.step(app);

  const mayFailSilently = !!line.silentRequests?.test(
    typeof failure.only === 'string' ? failure.only : '',
  );
  let isErrorShown = false;
  const hasOutcome = () => {
    // Remembers that an error was shown, because some messages disappear automatically.
    isErrorShown ||=
      countMessages() > before.messages || (!!line.errorText && isShown(line.errorText));
    return mayFailSilently || isErrorShown || isDone(line, school);
  };
  if (!(await waitUntil(() => state.hits > 0 && hasOutcome(), ATTEMPT_TIMEOUT_MS))) {
    throw new Error(`Nothing says that it failed: ${readScreen()}`);
  }
  const isOver = () =>
    !state.open &&
    (countBusy() <= before.busy || isDone(line, school) || (!!line.atStart && mayFailSilently));
  if (!(await waitUntil(isOver, ATTEMPT_TIMEOUT_MS)))
    throw new Error(`It loads for ever: ${readScreen()}`);
  expect(readScreen()).not.toMatch(TECHNICAL_TEXT);

  state.failure = undefined;
  await recover(app, line);
  await waitUntil(() => !state.open, 5000);
  if (line.countEffects) expect(line.countEffects(school)).toBe(1);
};

/** Tries everything that a student might do after an error, until the action succeeds. */
const recover = async (app: App, line: Line) => {
  const isWorking = () => isDone(line, app.school);
  const { reach, again, step } = line;
  timeout = 500;
  // Waits first, because some screens retry automatically.
  if (await waitUntil(isWorking, timeout)) return;
  const retry = press(/^(try|ask) again$/i);
  const attempts: Step[] = [
    ...(again ? [again] : []),
    retry,
    sequence(press(/^(close|ok)$/i), step),
    step,
    sequence(goBack, step),
    // Retries on the previous screen first, because it may have failed as well.
    sequence(retry, step),
    sequence(open([RootRoute.TAB, TabRoute.HOME_STACK]), reach ?? (async () => {}), step),
    // Waits for an automatic retry, which may take a while.
    () => waitUntil(isWorking, 20_000),
  ];
  for (const attempt of attempts) {
    // The second-to-last attempt starts at the home, whose sections load slowly. So its steps get a longer
    // timeout.
    if (attempt === attempts.at(-2)) timeout = 3000;
    const isTaken = await attempt(app).then(
      () => true,
      () => false,
    );
    if (isTaken && (await waitUntil(isWorking, 5000))) return;
  }
  throw new Error(`There is no way on: ${readScreen()}`);
};
