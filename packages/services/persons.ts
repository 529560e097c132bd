import axios from 'axios';
import type { Environment } from '@talkvane/platform';
import type { StudentProfile } from '@talkvane/shared-types';
import { asRecord } from './responses';
import { hostsConfig } from './hosts';
import { path } from './path';
import { required } from './required';

/** A person's profile from the web app's back end. */
export type PersonProfile = {
  id: number;
  addresses?: { countryCode: string }[];
  levelNum: number;
  preferredLang?: string;
  email: string;
  roleDto?: { roleType?: string };
};

const getImage = async (environment: Environment, personId: number, size: number) =>
  (
    await axios.get<string>(
      hostsConfig[environment].kravelServiceUrl + path('/images/image', personId, size, size),
    )
  ).data;

class PersonProfileDao {
  static async getProfileById(environment: Environment, id: number) {
    const url = hostsConfig[environment].kravelServiceUrl + path('/profile/person', id);
    return asRecord((await axios.get<PersonProfile>(url)).data);
  }

  static async getLiteProfileById(environment: Environment, id: number) {
    const url = hostsConfig[environment].profileServiceUrl + path('/v1/profile/person/lite', id);
    return asRecord((await axios.get<StudentProfile>(url)).data);
  }

  static async getLiteProfileTeacherById(environment: Environment, id: number) {
    const url =
      hostsConfig[environment].profileServiceUrl + path('/v1/profile/person-teacher/lite', id);
    return asRecord((await axios.get<StudentProfile & { countryCode: string }>(url)).data);
  }

  static async getProfileAvatar(environment: Environment, id: number, size = 50) {
    return getImage(environment, id, size);
  }
}

export class PersonProfileService {
  static async getProfileById(environment: Environment, id: number) {
    required('Invalid id', id);
    return PersonProfileDao.getProfileById(environment, id);
  }

  static async getLiteProfileById(environment: Environment, id: number) {
    required('Invalid id', id);
    return PersonProfileDao.getLiteProfileById(environment, id);
  }

  /** Returns the part of a student's profile that their teacher may see. */
  static async getLiteProfileTeacherById(environment: Environment, id: number) {
    required('Invalid id', id);
    return PersonProfileDao.getLiteProfileTeacherById(environment, id);
  }

  /** Returns the profile image as a Base64-encoded JPEG. */
  static async getProfileAvatar(environment: Environment, id: number, size?: number) {
    required('Invalid id', id);
    return PersonProfileDao.getProfileAvatar(environment, id, size);
  }

  static async getLiteProfileWithAvatar(environment: Environment, id: number, size?: number) {
    const profile = await PersonProfileService.getLiteProfileById(environment, id);
    const avatar = await PersonProfileService.getProfileAvatar(environment, id, size);
    return { ...profile, avatar: `data:image/jpeg;base64,${avatar}` };
  }
}

class ProfileImageDao {
  static async fetchImage(environment: Environment, size: number, personId: number) {
    return getImage(environment, personId, size);
  }
}

/** `fetchImage` isn't async, so that a missing id throws at once instead of rejecting the promise. */
export class ProfileImageService {
  static fetchImage(environment: Environment, size: number, personId: number) {
    required('Missing personId', personId);
    return ProfileImageDao.fetchImage(environment, size, personId);
  }
}
