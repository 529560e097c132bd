import type { CourseLesson } from '../../lessons/course-lesson';
import {
  countLessons,
  currentLessonIndex,
  currentUnit,
  isLevelDone,
  snapOffsets,
} from './mini-lessons';
import { splitAtLink } from './split-at-link';

const lesson = (status: string, type = 'Lesson') => ({ status, type }) as CourseLesson;
const unit = [
  lesson('COMPLETE'),
  lesson('COMPLETE'),
  lesson('NOT_STARTED'),
  lesson('ACTIVE'),
  lesson('NOT_STARTED', 'Unit Assessment'),
];

test('the current lesson is the first unfinished one, started or not', () => {
  expect(currentLessonIndex(unit)).toBe(2);
  expect(currentLessonIndex([lesson('COMPLETE')])).toBe(-1);
  expect(countLessons(unit)).toEqual({ taken: 2, required: 4 });
  expect(snapOffsets(4)[2]).toBe(741);
});

test('the current unit is the one after the completed units, or the last one if all are completed', () => {
  expect(currentUnit({ unitTaken: 2, unitRequired: 8 })).toBe(3);
  expect(currentUnit({ unitTaken: 8, unitRequired: 8 })).toBe(8);
  expect(currentUnit({ unitRequired: 8 })).toBe(1);
});

test('a level is completed once all its units and quizzes are, and never before its progress has loaded', () => {
  const done = { unitTaken: 8, unitRequired: 8 };
  const finished = [lesson('COMPLETE')];
  expect(isLevelDone(done, finished)).toBe(true);
  expect(isLevelDone(done, [])).toBe(true);
  expect(isLevelDone(done, undefined)).toBe(false);
  expect(isLevelDone(done, [...finished, lesson('ACTIVE', 'Unit Assessment')])).toBe(false);
  expect(isLevelDone({ unitTaken: 7, unitRequired: 8 }, finished)).toBe(false);
  expect(isLevelDone(undefined, finished)).toBe(false);
  expect(isLevelDone({}, finished)).toBe(false);
});

test('a text is split at its first link, and the text of the link is dropped', () => {
  expect(splitAtLink('See <a href="#">there</a> or <a>here</a>.')).toEqual({
    before: 'See ',
    hasLink: true,
    after: ' or <a>here</a>.',
  });
  expect(splitAtLink('No link')).toEqual({ before: 'No link', hasLink: false, after: '' });
});
