import axios from 'axios';
import type { Environment } from '@talkvane/platform';
import { asList, asListIn, asRecord } from './responses';
import { hostsConfig } from './hosts';
import { path } from './path';
import { required } from './required';

export type UnitMetadata = { id: number; name: string; description: string };
export type LevelMetadata = { id: string; name: string; units: UnitMetadata[] };

/** A student's position in the course. `unitTaken` is the index of the current unit. */
export type CourseProgress = { levelId: string; unitTaken: number; levelNumber: number | string };

/** A student's progress in one level. */
export type StudentLevel = {
  level: { id: string; levelNum: number | string; numUnitRequired: number };
  levelCompleted: boolean;
  numUnitTaken: number;
};

/** A student's results, level by level. */
export type ProgressSummary = {
  levels: { levelNum: number; completed: boolean; completedDate?: string | number[] }[];
};

export class LevelsMetadataDao {
  static async getLevelsMetadata(environment: Environment) {
    const url = `${hostsConfig[environment].courseServiceHost}/v1/levels/metadata`;
    return (await axios.get<LevelMetadata[]>(url)).data;
  }
}

export class LevelsMetadataService {
  static async getLevelsMetadata(environment: Environment) {
    const levels = asList(await LevelsMetadataDao.getLevelsMetadata(environment), 'id');
    return levels.map((level) => ({ ...level, units: asListIn(level, 'units', 'id') }));
  }
}

class StudentLevelsDao {
  static async getStudentLevels(environment: Environment, contactId: string) {
    const url = `${hostsConfig[environment].progressServiceUrl}/v1/student-levels`;
    const { data } = await axios.get<StudentLevel[]>(url, { params: { contactId } });
    return asList(data, 'level');
  }
}

export class StudentLevelsService {
  static async getStudentLevels(environment: Environment, contactId: string) {
    return StudentLevelsDao.getStudentLevels(environment, contactId);
  }
}

class UserProgressDao {
  static async getUserProgress(environment: Environment, personId: number) {
    const url = `${hostsConfig[environment].kravelServiceUrl}/v2/progresses`;
    return asRecord((await axios.get<CourseProgress>(url, { params: { personId } })).data);
  }
}

export class UserProgressService {
  static async getUserProgress(environment: Environment, personId: number) {
    return UserProgressDao.getUserProgress(environment, personId);
  }
}

class ProgressDao {
  static async getProgress(environment: Environment, id: number) {
    const url = hostsConfig[environment].kravelServiceUrl + path('/progress', id);
    return asRecord((await axios.get<ProgressSummary>(url)).data);
  }
}

export class ProgressService {
  static async getProgress(environment: Environment, id: number) {
    required('Invalid id', id);
    return ProgressDao.getProgress(environment, id);
  }
}
