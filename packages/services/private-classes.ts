import axios from 'axios';
import type { Environment } from '@talkvane/platform';
import { asList, asRecord } from './responses';
import { hostsConfig } from './hosts';
import { path } from './path';
import { required } from './required';

/** A series of private lessons as the course service sends it. */
type Track = {
  uuid: string;
  level?: { uuid?: string } | null;
  active: boolean;
  lessonCount: number;
  completedLessons: number;
  recommended: boolean;
  comingSoon: boolean;
};
type Category = { uuid: string };

/** A series of private lessons, with its image and the translation keys of its texts. */
export type LessonTrack = Track & {
  /** Empty if the series doesn't belong to a level. */
  levelLabelKey: string;
  titleKey: string;
  descriptionKey: string;
  image: string;
};
export type LessonTrackCategory = Category & {
  titleKey: string;
  descriptionKey: string;
  tracks?: LessonTrack[];
};

export type LiveClassLesson = {
  id: number;
  uuid: string;
  sequence: number;
  displayName: string;
  lessonTaken: boolean;
  repeatingLesson: boolean;
  feedbackComplete: boolean;
  feedbackResponseUuid?: string;
  lessonMaterialUrl?: string;
};

class PrivateClassTrackDao {
  static async getSelectedPrivateClassTrack(environment: Environment, contactId: string) {
    const url = `${hostsConfig[environment].courseServiceHost}/v1/liveclasslesson-tracks/select`;
    const { data } = await axios.get<Track | '' | null>(url, { params: { contactId } });
    return data ? asRecord(data, 'uuid') : null;
  }

  static async selectPrivateClassTrack(
    environment: Environment,
    contactId: string,
    lessonTrackUuid: string,
  ): Promise<unknown> {
    const url = `${hostsConfig[environment].courseServiceHost}/v1/liveclasslesson-tracks/select`;
    return (await axios.post(url, { contactId, lessonTrackUuid })).data;
  }

  static async getPrivateClassTrackCategories(environment: Environment) {
    const url = `${hostsConfig[environment].courseServiceHost}/v1/lesson-track-categories`;
    return asList((await axios.get<Category[]>(url)).data, 'uuid');
  }

  static async getPrivateClassTrackByCategory(
    environment: Environment,
    contactId: string,
    categoryUUID: string,
  ) {
    const url = `${hostsConfig[environment].courseServiceHost}/v1/liveclasslesson-tracks`;
    const { data } = await axios.get<Track[]>(url, { params: { contactId, categoryUUID } });
    return asList(data, 'uuid');
  }
}

export class PrivateClassTrackService {
  static async getSelectedPrivateClassTrack(environment: Environment, contactId: string) {
    const track = await PrivateClassTrackDao.getSelectedPrivateClassTrack(environment, contactId);
    return (
      track && PrivateClassTrackService.fillTrackData(track, hostsConfig[environment].vtContentUrl)
    );
  }

  static async setSelectPrivateClassTrack(
    environment: Environment,
    contactId: string,
    lessonTrackUuid: string,
  ) {
    return PrivateClassTrackDao.selectPrivateClassTrack(environment, contactId, lessonTrackUuid);
  }

  static async getPrivateClassTrackCategories(environment: Environment) {
    const categories = await PrivateClassTrackDao.getPrivateClassTrackCategories(environment);
    return categories.map((category) => PrivateClassTrackService.fillTrackCategory(category));
  }

  static async getPrivateClassTrackByCategory<Given extends Category>(
    environment: Environment,
    contactId: string,
    category: Given,
  ) {
    const tracks = await PrivateClassTrackDao.getPrivateClassTrackByCategory(
      environment,
      contactId,
      category.uuid,
    );
    const { vtContentUrl } = hostsConfig[environment];
    return {
      ...category,
      tracks: tracks
        .filter((track) => track.active)
        .map((track) => PrivateClassTrackService.fillTrackData(track, vtContentUrl)),
    };
  }

  static fillTrackData(track: Track, contentUrl: string): LessonTrack {
    const imagePath = path('/production/private-classes/assets/images', track.uuid);
    const level = track.level?.uuid;
    return {
      ...track,
      lessonCount: track.lessonCount ?? 0,
      completedLessons: track.completedLessons ?? 0,
      levelLabelKey: level ? `pc_revamp.${level}.label` : '',
      titleKey: `pc_revamp.${track.uuid}.name`,
      descriptionKey: `pc_revamp.${track.uuid}.description`,
      image: `${contentUrl}${imagePath}.jpg`,
    };
  }

  static fillTrackCategory<Given extends Category>(category: Given) {
    return {
      ...category,
      titleKey: `pc_revamp.${category.uuid}.name`,
      descriptionKey: `pc_revamp.${category.uuid}.description`,
    };
  }
}

class PrivateClassLessonsDao {
  static async getPrivateClassLessons(
    environment: Environment,
    contactId: string,
    lessonTrackUuid: string,
    forTeacher = false,
    showFreeFormLesson = false,
  ) {
    const url = `${hostsConfig[environment].courseServiceHost}/v1/liveclasslessons`;
    const params = { contactId, lessonTrackUuid, forTeacher, showFreeFormLesson };
    return asList((await axios.get<LiveClassLesson[]>(url, { params })).data, 'id', 'displayName');
  }
}

export class PrivateClassLessonsService {
  static async getPrivateClassLessons(
    environment: Environment,
    contactId: string,
    lessonTrackUuid: string,
    forTeacher?: boolean,
    showFreeFormLesson?: boolean,
  ) {
    required('Missing lessonTrackUuid', lessonTrackUuid);
    return PrivateClassLessonsDao.getPrivateClassLessons(
      environment,
      contactId,
      lessonTrackUuid,
      forTeacher,
      showFreeFormLesson,
    );
  }
}
