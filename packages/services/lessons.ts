import axios from 'axios';
import type { Environment } from '@talkvane/platform';
import { asList } from './responses';
import { hostsConfig } from './hosts';

export type CourseLesson = {
  id: number;
  /** The title's parts are separated by "|". */
  title: string;
  description: string;
  img: string;
  type: 'Lesson' | 'Unit Assessment';
  status: 'NOT_STARTED' | 'ACTIVE' | 'COMPLETE';
  mediaData: string;
  url: string;
};

class LessonsDao {
  static async getStudentLessonsByUnit(
    environment: Environment,
    contactId: string,
    unitId: number,
  ) {
    const url = `${hostsConfig[environment].courseServiceHost}/v1/lessons`;
    const params = { contactId, unitId, miniLesson: true };
    return asList((await axios.get<CourseLesson[]>(url, { params })).data, 'id');
  }
}

export class LessonsService {
  /** A unit's lessons without its assessments. */
  static async getStudentLessonsByUnit(
    environment: Environment,
    contactId: string,
    unitId: number,
  ) {
    const lessons = await LessonsDao.getStudentLessonsByUnit(environment, contactId, unitId);
    return lessons.filter((lesson) => lesson.type === 'Lesson');
  }
}
