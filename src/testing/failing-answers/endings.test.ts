import { act, fireEvent, screen } from '@testing-library/react-native';
import type { School } from '../../../school/school';
import { HomeRoute, TabRoute } from '../../navigation/routes';
import { testLines } from './table';
import {
  all,
  comeBack,
  goBack,
  open,
  press,
  see,
  studentNamed,
  WEB_PAGE,
  type Line,
  type Step,
} from './visit';

/** The exam's page has its result, and goes to where it tells the app. */
const endExam =
  (marker: string, passed: (school: School) => void): Step =>
  async ({ school }) => {
    await see(WEB_PAGE)({} as never);
    passed(school);
    const page = screen.UNSAFE_getAllByType(WEB_PAGE as never).at(-1)!;
    const nativeEvent = { url: `https://exams.example/${marker}` };
    await act(async () => page.props.onLoadStart({ nativeEvent }));
  };
/** The exercise's page has heard all, and says so to the app. */
const sayAll: Step = async ({ school }) => {
  await see(WEB_PAGE)({} as never);
  school.world.prod.spoken.set('contact-1001/short-long-i', school.now() + 1000);
  const { props } = screen.UNSAFE_getAllByType(WEB_PAGE as never).at(-1)!;
  const nativeEvent = { data: 'speechaceActivityComplete', url: props.source.uri };
  await act(async () => props.onMessage({ nativeEvent }));
};
const isDone = (id: number, name: string) => (school: School) =>
  studentNamed(school, name).lessons.get(id) === 'COMPLETE';
/** At first the home has as many lessons as the window has room for; no test's window tells its size. */
const drawAllLessons: Step = async () => {
  await see(/Part 1/)({} as never);
  const [first] = screen.getAllByText(/Part 1/);
  const layoutMeasurement = { width: 750, height: 400 };
  const contentSize = { width: 1300, height: 400 };
  fireEvent(first, 'contentSizeChange', contentSize.width, contentSize.height);
  const nativeEvent = { contentOffset: { x: 0, y: 0 }, contentSize, layoutMeasurement };
  fireEvent.scroll(first, { nativeEvent });
};
const openExpression = all(
  press(/A piece of cake/),
  press('Start'),
  press('Very easy'),
  press('The friend fixes the bike without trouble'),
  press('"Finding your house was a piece of cake."'),
);

const goToLastSlide = ({ world }: School) => {
  world.prod.contents.set(2023, '12/1');
  world.prod.bookmarks.set('1001/2023', 3);
};

/** The app keeps it and tells the school when the student is back. */
const kept: Partial<Line> = { spared: /^/, again: comeBack };

/** What students have finished, and the school has to hear of. */
testLines(
  {
    'the end of a lesson': {
      ...kept,
      prepare: goToLastSlide,
      reach: press(/Part 3/),
      step: press('Next lesson'),
      works: isDone(2023, 'maria'),
    },
    'the rating of a lesson': {
      prepare: goToLastSlide,
      reach: press(/Part 3/),
      step: press('4 of 5 stars'),
      works: ({ arrivals }) => arrivals.some(({ path }) => path.includes('/course/rate/')),
    },
    'the end of a quiz': {
      ...kept,
      as: 'joana',
      prepare: (school) => {
        studentNamed(school, 'joana').preferredLang = 'en';
        school.world.prod.contents.set(2055, '12/1');
        school.world.prod.bookmarks.set('1008/2055', 3);
      },
      reach: all(drawAllLessons, press(/Review Quiz/), see('More lessons')),
      step: goBack,
      works: isDone(2055, 'joana'),
    },
    'the end of an older lesson': {
      ...kept,
      as: 'linh',
      prepare: ({ world }) => world.prod.bookmarks.set('1004/2054', 11),
      reach: press(/Part 4/),
      step: press('Finish'),
      works: isDone(2054, 'linh'),
    },
    'the place in an older lesson': {
      ...kept,
      as: 'linh',
      reach: all(press(/Part 4/), see('1 / 12')),
      step: press('Continue'),
      works: ({ world }) => Number(world.prod.bookmarks.get('1004/2054')) > 0,
    },
    'the end of an expression': {
      ...kept,
      reach: openExpression,
      step: press('Continue'),
      works: ({ world }) => world.prod.practice.get('1001/9201') === 'COMPLETE',
    },
    'the end of an exercise of pronunciation': {
      ...kept,
      reach: press(/Ship or sheep/),
      step: sayAll,
      works: ({ world }) => world.prod.practice.get('1001/9302') === 'COMPLETE',
    },
    'the placement exam': {
      // It stays the first thing to do until the profile has its result.
      says: 'Take the placement test',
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
      ...kept,
      reach: all(open([TabRoute.HOME_STACK, HomeRoute.INDUSTRY_SELECTOR]), press('Tourism')),
      step: goBack,
      works: ({ world }) => !!world.prod.industries.get(1001)?.includes('Tourism'),
    },
  },
  ['no answer ever'],
);
