import axios from 'axios';
import type { Environment } from '@talkvane/platform';
import type { DateArray } from '@talkvane/utils';
import { asList, asRecord } from './responses';
import { hostsConfig } from './hosts';
import { path } from './path';
import { required } from './required';

/** A teacher's feedback on a class, written or still due. */
export type CourseClassFeedback = {
  uuid: string;
  classroomId: number;
  studentId: number;
  lessonId: number;
  lessonName: string;
  dateOfClass: DateArray;
  teacherName: string;
  teacherFeedback?: string;
};

const feedbacksUrl = (environment: Environment) =>
  `${hostsConfig[environment].courseServiceHost}/v1/liveclassfeedbacks`;

const getPending = async (environment: Environment, sfdcFacultyId: string) =>
  asList(
    (
      await axios.get<CourseClassFeedback[]>(`${feedbacksUrl(environment)}/pending`, {
        params: { sfdcFacultyId },
      })
    ).data,
    'uuid',
  );

class FeedbacksDao {
  static async submitFeedback(environment: Environment, feedback: object): Promise<unknown> {
    return (await axios.post(feedbacksUrl(environment), feedback)).data;
  }
}

export class FeedbacksService {
  static async submitFeedback(environment: Environment, feedback: object) {
    return FeedbacksDao.submitFeedback(environment, feedback);
  }
}

class LiveClassFeedbackDao {
  static async getLiveClassFeedbacks(
    environment: Environment,
    contactId: string,
    pageSize = 3,
    pageIndex = 1,
  ) {
    const { data } = await axios.get<{ feedbackResponseDTOs: CourseClassFeedback[] }>(
      feedbacksUrl(environment),
      { params: { contactId, pageSize, pageIndex } },
    );
    return data.feedbackResponseDTOs;
  }

  static async getLiveClassFeedbackByUUID(environment: Environment, uuid: string) {
    const url = feedbacksUrl(environment) + path('/uuid', uuid);
    return asRecord((await axios.get<CourseClassFeedback>(url)).data, 'uuid');
  }

  static async getLiveClassPendingFeedbackByFacultyId(
    environment: Environment,
    sfdcFacultyId: string,
  ) {
    return getPending(environment, sfdcFacultyId);
  }
}

export class LiveClassFeedbackService {
  static async getLiveClassFeedbacks(environment: Environment, contactId: string) {
    required('Invalid id', contactId);
    return LiveClassFeedbackDao.getLiveClassFeedbacks(environment, contactId);
  }

  static async getLiveClassFeedbackByUUID(environment: Environment, uuid: string) {
    required('Invalid feedback uuid', uuid);
    return LiveClassFeedbackDao.getLiveClassFeedbackByUUID(environment, uuid);
  }

  static async getLiveClassPendingFeedbackByFacultyId(
    environment: Environment,
    sfdcFacultyId: string,
  ) {
    required('Invalid feedback id', sfdcFacultyId);
    return LiveClassFeedbackDao.getLiveClassPendingFeedbackByFacultyId(environment, sfdcFacultyId);
  }
}

class TeacherDao {
  static async getPendingFeedbackByTeacherId(environment: Environment, sfdcFacultyId: string) {
    return getPending(environment, sfdcFacultyId);
  }
}

export class TeacherService {
  static async getFeedbacksByTeacherId(environment: Environment, sfdcFacultyId: string) {
    required('Invalid id', sfdcFacultyId);
    return TeacherDao.getPendingFeedbackByTeacherId(environment, sfdcFacultyId);
  }
}
