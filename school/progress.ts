import { LevelTestType } from '@talkvane/shared-types';
import { award, nothingMore, type Award } from './game';
import { levels, unitsBehind, type Level } from './seed/courses';
import type { Student } from './seed/students';
import type { World } from './world';

const sum = (numbers: number[]) => numbers.reduce((all, one) => all + one, 0);

/**
 * Live classes and practice of some levels. On the units that were taken before the school opened
 * came half as many classes and twice as much practice.
 */
export const classesAndPractice = (
  { liveClasses }: World,
  { id, earlierUnits, practised }: Student,
  of: Level[] = levels,
) => {
  const units = sum(of.map(({ levelNum }) => earlierUnits[levelNum] ?? 0));
  const attended = liveClasses.sessions.filter(
    ({ studentId, levelNum }) => studentId === id && of.some((one) => one.levelNum === levelNum),
  );
  return {
    classes: Math.floor(units / 2) + attended.length,
    practice: units * 2 + sum(of.map(({ levelNum }) => practised[levelNum] ?? 0)),
  };
};

export const levelOf = (student: Student) => levels[student.levelNum - 1];

export const unitsTaken = (student: Student, level: Level) => unitsBehind(student.lessons, level);

/** The lessons between which the student is, and the first of them that isn't finished. */
export const currentLessons = (student: Student) => {
  const level = levelOf(student);
  const lessons = level.units[unitsTaken(student, level)]?.lessons ?? [];
  return { lessons, current: lessons.find(({ id }) => student.lessons.get(id) !== 'COMPLETE') };
};

/** The level exam closes a level; without it the level counts as skipped. */
export const hasPassed = (student: Student, level: Level) =>
  Object.hasOwn(student.certificates, level.levelNum);

/** The unit that a lesson belongs to, with its level. */
export const placeOf = (lessonId: number) => {
  for (const level of levels) {
    const unit = level.units.find(({ lessons }) => lessons.some(({ id }) => id === lessonId));
    if (unit) return { level, unit, lesson: unit.lessons.find(({ id }) => id === lessonId)! };
  }
};

type Place = NonNullable<ReturnType<typeof placeOf>>;

/** What is finished stays finished, however often it is begun again. */
export const beginLesson = (student: Student, { lesson }: Place) => {
  if (!student.lessons.has(lesson.id)) student.lessons.set(lesson.id, 'ACTIVE');
};

/** Only the first time brings points: a report that comes twice changes nothing. */
export const finishLesson = (world: World, student: Student, { lesson, unit }: Place): Award => {
  if (student.lessons.get(lesson.id) === 'COMPLETE') return nothingMore();
  student.lessons.set(lesson.id, 'COMPLETE');
  const isUnitDone = unit.lessons.every(({ id }) => student.lessons.get(id) === 'COMPLETE');
  return isUnitDone
    ? award(world, student, 'COMPLETE_LESSON', 'COMPLETE_UNIT')
    : award(world, student, 'COMPLETE_LESSON');
};

/** Who ends the first half of their own level is invited to its test, unless they have passed it. */
export const isMidLevelTestDue = (
  { levelTests }: World,
  { id, levelNum }: Student,
  { level, unit, lesson }: Place,
) =>
  level.levelNum === levelNum &&
  lesson.type === 'Unit Assessment' &&
  level.units.indexOf(unit) === level.units.length / 2 - 1 &&
  !levelTests.some(
    (test) =>
      test.personId === id &&
      test.levelNum === levelNum &&
      test.testType === LevelTestType.MID_LEVEL &&
      test.status === 'PASSED',
  );

/**
 * The level to begin with after the placement test, which asks for two sentences of each, from easy to
 * hard. A level counts if both were right; one slip below the hardest of them is forgiven.
 */
export const placedLevel = (rights: boolean[]) => {
  const mistakes = rights.flatMap((isRight, index) =>
    index % 2 ? [Number(!isRight) + Number(!rights[index - 1])] : [],
  );
  const below = mistakes.slice(0, mistakes.lastIndexOf(0) + 1);
  const known = mistakes.filter((count) => !count).length;
  return 1 + known + (sum(below) === 1 ? 1 : 0);
};
