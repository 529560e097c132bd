import type { Environment } from '@talkvane/platform';
import {
  LevelsMetadataService,
  StudentLevelsService,
  UserProgressService,
  type CourseProgress,
  type LevelMetadata,
  type StudentLevel,
  type UnitMetadata,
} from './levels';

export type LevelUnitState = 'current' | 'blocked' | 'available' | 'done';

export type UserUnit = UnitMetadata & {
  /** The unit's place in the level, from 0. */
  index: number;
  state: LevelUnitState;
  unitNumber: string;
};

export type UserLevel = Omit<LevelMetadata, 'units'> & {
  state: LevelUnitState;
  numUnitRequired: number;
  numUnitTaken: number;
  levelNumber: string;
  hasProgress: boolean;
  units: UserUnit[];
};

// A level or a unit without its name still has its place.
const digits = (text?: string) => text?.replace(/[^0-9]/g, '') ?? '';
const unitOrder = (unit: UnitMetadata) => Number(unit.name?.replace('Unit', ''));

const getLevelState = (index: number, current: number, record?: StudentLevel): LevelUnitState => {
  if (index === current) return 'current';
  if (index > current) return 'blocked';
  return record?.levelCompleted ? 'done' : 'available';
};

const getUnitState = (
  index: number,
  levelState: LevelUnitState,
  unitTaken: number,
): LevelUnitState => {
  if (levelState !== 'current') return levelState;
  if (index === unitTaken) return 'current';
  return index < unitTaken ? 'done' : 'blocked';
};

const getNumUnitRequiredAndTaken = (record?: StudentLevel) => ({
  numUnitRequired: record?.level.numUnitRequired ?? 0,
  numUnitTaken: record?.numUnitTaken ?? 0,
});

const getLevelHasProgress = (progress: CourseProgress, record?: StudentLevel) =>
  !!record &&
  (Number(record.level.levelNum) >= Number(progress.levelNumber) || record.numUnitTaken > 0);

/** The levels as a student sees them: what is done, open and still closed. */
export const mapUserAndLevels = (
  progress: CourseProgress,
  levels: LevelMetadata[],
  studentLevels: StudentLevel[],
): UserLevel[] => {
  const current = levels.findIndex((level) => level.id === progress.levelId);
  return levels.map((level, levelIndex) => {
    const record = studentLevels.find((entry) => entry.level.id === level.id);
    const state = getLevelState(levelIndex, current, record);
    return {
      ...level,
      state,
      ...getNumUnitRequiredAndTaken(record),
      levelNumber: digits(level.name),
      hasProgress: getLevelHasProgress(progress, record),
      units: [...level.units]
        .sort((a, b) => unitOrder(a) - unitOrder(b))
        .map((unit, index) => ({
          ...unit,
          index,
          unitNumber: digits(unit.name),
          state: getUnitState(index, state, progress.unitTaken),
        })),
    };
  });
};

export class UserLevelsService {
  static async getUserLevels(environment: Environment, personId: number, contactId: string) {
    const progress = await UserProgressService.getUserProgress(environment, personId);
    const levels = await LevelsMetadataService.getLevelsMetadata(environment);
    const studentLevels = await StudentLevelsService.getStudentLevels(environment, contactId);
    return mapUserAndLevels(progress, levels, studentLevels);
  }
}
