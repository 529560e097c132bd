import { act, fireEvent, screen } from '@testing-library/react-native';
import type { School } from '../../../school/school';
import { HomeRoute, TabRoute } from '../../navigation/routes';
import { testLines } from './table';
import {
  goBack,
  open,
  press,
  resumeApp,
  see,
  sequence,
  studentNamed,
  WEB_PAGE,
  type Line,
  type Step,
} from './visit';

/** Simulates the end of an exam: its web page opens a URL that contains `marker`. */
const endExam =
  (marker: string, passed: (school: School) => void): Step =>
  async ({ school }) => {
    await see(WEB_PAGE)({} as never);
    passed(school);
    const page = screen.UNSAFE_getAllByType(WEB_PAGE as never).at(-1)!;
    const nativeEvent = { url: `https://exams.example/${marker}` };
    await act(async () => page.props.onLoadStart({ nativeEvent }));
  };
/** Simulates the end of a pronunciation exercise: its web page sends a message to the app. */
const endPronunciation: Step = async ({ school }) => {
  await see(WEB_PAGE)({} as never);
  school.db.prod.speechCompletions.set('contact-1001/short-long-i', school.now() + 1000);
  const { props } = screen.UNSAFE_getAllByType(WEB_PAGE as never).at(-1)!;
  const nativeEvent = { data: 'speechaceActivityComplete', url: props.source.uri };
  await act(async () => props.onMessage({ nativeEvent }));
};
const isDone = (id: number, name: string) => (school: School) =>
  studentNamed(school, name).lessons.get(id) === 'COMPLETE';
/** Simulates layout and scroll events. Without them, the home only renders the first few lessons. */
const renderAllLessons: Step = async () => {
  await see(/Part 1/)({} as never);
  const [first] = screen.getAllByText(/Part 1/);
  const layoutMeasurement = { width: 750, height: 400 };
  const contentSize = { width: 1300, height: 400 };
  fireEvent(first, 'contentSizeChange', contentSize.width, contentSize.height);
  const nativeEvent = { contentOffset: { x: 0, y: 0 }, contentSize, layoutMeasurement };
  fireEvent.scroll(first, { nativeEvent });
};
const openExpression = sequence(
  press(/A piece of cake/),
  press('Start'),
  press('Very easy'),
  press('The friend fixes the bike without trouble'),
  press('"Finding your house was a piece of cake."'),
);

const goToLastSlide = ({ db }: School) => {
  db.prod.lessonOverrides.set(2023, '12/1');
  db.prod.bookmarks.set('1001/2023', 3);
};

/**
 * Actions in the offline queue show no error when they fail. The app retries them when the student returns.
 */
const queued: Partial<Line> = { silentRequests: /^/, again: resumeApp };

/** Results of lessons, practice and exams, which must reach the server even if a request fails at first. */
testLines(
  {
    'the end of a lesson': {
      ...queued,
      prepare: goToLastSlide,
      reach: press(/Part 3/),
      step: press('Next lesson'),
      works: isDone(2023, 'maria'),
    },
    'the rating of a lesson': {
      prepare: goToLastSlide,
      reach: press(/Part 3/),
      step: press('4 of 5 stars'),
      works: ({ requests }) => requests.some(({ path }) => path.includes('/course/rate/')),
    },
    'the end of a quiz': {
      ...queued,
      as: 'joana',
      prepare: (school) => {
        studentNamed(school, 'joana').preferredLang = 'en';
        school.db.prod.lessonOverrides.set(2055, '12/1');
        school.db.prod.bookmarks.set('1008/2055', 3);
      },
      reach: sequence(renderAllLessons, press(/Review Quiz/), see('More lessons')),
      step: goBack,
      works: isDone(2055, 'joana'),
    },
    'the end of an older lesson': {
      ...queued,
      as: 'linh',
      prepare: ({ db }) => db.prod.bookmarks.set('1004/2054', 11),
      reach: press(/Part 4/),
      step: press('Finish'),
      works: isDone(2054, 'linh'),
    },
    'the bookmark of an older lesson': {
      ...queued,
      as: 'linh',
      reach: sequence(press(/Part 4/), see('1 / 12')),
      step: press('Continue'),
      works: ({ db }) => Number(db.prod.bookmarks.get('1004/2054')) > 0,
    },
    'the end of an expression': {
      ...queued,
      reach: openExpression,
      step: press('Continue'),
      works: ({ db }) => db.prod.practice.get('1001/9201') === 'COMPLETE',
    },
    'the end of a pronunciation exercise': {
      ...queued,
      reach: press(/Ship or sheep/),
      step: endPronunciation,
      works: ({ db }) => db.prod.practice.get('1001/9302') === 'COMPLETE',
    },
    'the placement exam': {
      // If the profile fails to load, the home offers the placement test again instead of showing an error.
      errorText: 'Take the placement test',
      again: async () => {},
      as: 'omar',
      prepare: (school) => {
        studentNamed(school, 'omar').vtPlacementTestTaken = false;
      },
      reach: press('Take the placement test'),
      step: endExam('placementQuiz', (school) => {
        studentNamed(school, 'omar').vtPlacementTestTaken = true;
      }),
      works: 'Live classes',
    },
    "a level's exam": {
      as: 'omar',
      reach: press('Take the level exam'),
      step: endExam('mobileSuccess?&examPassed', (school) => {
        Object.assign(studentNamed(school, 'omar'), { levelNum: 5 }).certificates[4] = '2026-01-05';
      }),
      works: 'Certificate of level 4',
    },
    'a choice of fields of work': {
      ...queued,
      reach: sequence(open([TabRoute.HOME_STACK, HomeRoute.INDUSTRY_SELECTOR]), press('Tourism')),
      step: goBack,
      works: ({ db }) => !!db.prod.industries.get(1001)?.includes('Tourism'),
    },
  },
  ['no response'],
);
