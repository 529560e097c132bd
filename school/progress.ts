import { LevelTestType } from '@talkvane/shared-types';
import { award, noAward, type Award } from './game';
import { countFinishedUnits, levels, type Level } from './seed/courses';
import type { Student } from './seed/students';
import type { Database } from './database';

const sum = (numbers: number[]) => numbers.reduce((all, one) => all + one, 0);

/**
 * The number of live classes and practice items that the student has finished in the given levels. Each unit in
 * `earlierUnits` adds half a class and two practice items, because the seed data doesn't list them.
 */
export const classesAndPractice = (
  { liveClasses }: Database,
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

export const unitsTaken = (student: Student, level: Level) =>
  countFinishedUnits(student.lessons, level);

/** The lessons of the student's current unit, and the first unfinished one among them. */
export const currentLessons = (student: Student) => {
  const level = levelOf(student);
  const lessons = level.units[unitsTaken(student, level)]?.lessons ?? [];
  return { lessons, current: lessons.find(({ id }) => student.lessons.get(id) !== 'COMPLETE') };
};

/** Whether the student has passed the level's exam, and not just skipped the level. */
export const hasPassed = (student: Student, level: Level) =>
  Object.hasOwn(student.certificates, level.levelNum);

/** Finds a lesson with its unit and level. */
export const positionOf = (lessonId: number) => {
  for (const level of levels) {
    const unit = level.units.find(({ lessons }) => lessons.some(({ id }) => id === lessonId));
    if (unit) return { level, unit, lesson: unit.lessons.find(({ id }) => id === lessonId)! };
  }
};

type CoursePosition = NonNullable<ReturnType<typeof positionOf>>;

/** Marks a lesson as started, unless it is finished already. */
export const startLesson = (student: Student, { lesson }: CoursePosition) => {
  if (!student.lessons.has(lesson.id)) student.lessons.set(lesson.id, 'ACTIVE');
};

/** Completes a lesson, and returns the reward. Only the first report of a lesson earns points. */
export const finishLesson = (
  db: Database,
  student: Student,
  { lesson, unit }: CoursePosition,
): Award => {
  if (student.lessons.get(lesson.id) === 'COMPLETE') return noAward();
  student.lessons.set(lesson.id, 'COMPLETE');
  const isUnitDone = unit.lessons.every(({ id }) => student.lessons.get(id) === 'COMPLETE');
  return isUnitDone
    ? award(db, student, 'COMPLETE_LESSON', 'COMPLETE_UNIT')
    : award(db, student, 'COMPLETE_LESSON');
};

/**
 * Whether to offer the mid-level test. It is offered after the last quiz in the level's first half, until the
 * student passes the test.
 */
export const isMidLevelTestDue = (
  { levelTests }: Database,
  { id, levelNum }: Student,
  { level, unit, lesson }: CoursePosition,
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
 * Returns the starting level after the placement test, which has two questions for each level. Each level
 * without a mistake raises the starting level by one. A single mistake below the highest of these levels is
 * forgiven.
 */
export const startingLevel = (gradedAnswers: boolean[]) => {
  const mistakes = gradedAnswers.flatMap((isRight, index) =>
    index % 2 ? [Number(!isRight) + Number(!gradedAnswers[index - 1])] : [],
  );
  const below = mistakes.slice(0, mistakes.lastIndexOf(0) + 1);
  const known = mistakes.filter((count) => !count).length;
  return 1 + known + (sum(below) === 1 ? 1 : 0);
};
