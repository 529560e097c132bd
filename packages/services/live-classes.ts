import axios from 'axios';
import type { Environment } from '@talkvane/platform';
import { hostsConfig } from './hosts';
import { path } from './path';
import { required } from './required';

class LiveClassLessonDao {
  static async getLiveClassLesson(
    environment: Environment,
    contactId: string,
    forTeacher?: boolean,
  ): Promise<unknown> {
    const url = `${hostsConfig[environment].courseServiceHost}/v1/liveclasslessons`;
    return (await axios.get(url, { params: { forTeacher, contactId } })).data;
  }
}

export class LiveClassLessonService {
  static async getLiveClassLessons(
    environment: Environment,
    contactId: string,
    forTeacher?: boolean,
  ) {
    return LiveClassLessonDao.getLiveClassLesson(environment, contactId, forTeacher);
  }
}

class LiveClassRubricsDao {
  static async getLiveClassRubrics(environment: Environment, lessonId: number): Promise<unknown> {
    const url = `${hostsConfig[environment].courseServiceHost}/v1/liveclassrubrics`;
    return (await axios.get(url, { params: { lessonId } })).data;
  }
}

export class LiveClassRubricsService {
  static async getLiveClassRubrics(environment: Environment, lessonId: number) {
    required('Invalid lesson id', lessonId);
    return LiveClassRubricsDao.getLiveClassRubrics(environment, lessonId);
  }
}

class LiveClassDao {
  static async getNextLiveClasses(environment: Environment, teacherId: number): Promise<unknown> {
    const url =
      hostsConfig[environment].kravelServiceUrl + path('/course/liveclasses/next', teacherId);
    return (await axios.get(url)).data;
  }
}

export class LiveClassService {
  static async getNextLiveClasses(environment: Environment, teacherId: number) {
    required('Missing teacherId', teacherId);
    return LiveClassDao.getNextLiveClasses(environment, teacherId);
  }
}
