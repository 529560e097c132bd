import { levels, type Level } from './seed/courses';
import type { Student } from './seed/students';

export const levelOf = (student: Student) => levels[student.levelNum - 1];

/** How many units of a level a student has behind them: the first unfinished one is the current. */
export const unitsTaken = (student: Student, level: Level) => {
  const current = level.units.findIndex((unit) =>
    unit.lessons.some((lesson) => student.lessons.get(lesson.id) !== 'COMPLETE'),
  );
  return current < 0 ? level.units.length : current;
};

/** The level exam closes a level; without it the level counts as skipped. */
export const hasPassed = (student: Student, level: Level) =>
  Object.hasOwn(student.certificates, level.levelNum);
