import axios from 'axios';
import type { Environment } from '@talkvane/platform';
import { asRecord } from './responses';
import { hostsConfig } from './hosts';
import { path } from './path';
import type { PersonProfile } from './persons';
import { required } from './required';

class InternalPersonProfileDao {
  static async getProfileById(environment: Environment, id: number) {
    const url =
      hostsConfig[environment].internalProfileServiceUrl + path('/internal/profile/person', id);
    return asRecord((await axios.get<PersonProfile>(url)).data);
  }

  static async getProfileByEmail(environment: Environment, email: string): Promise<unknown> {
    const url = `${hostsConfig[environment].internalProfileServiceUrl}/internal/persons/emails`;
    return (await axios.get(url, { params: { email } })).data;
  }
}

/** Reads profiles from the internal profile service, which only responds inside the school's network. */
export class InternalPersonProfileService {
  static async getProfileById(environment: Environment, id: number) {
    required('Invalid id', id);
    return InternalPersonProfileDao.getProfileById(environment, id);
  }

  static async getProfileByEmail(environment: Environment, email: string) {
    required('Invalid email', email);
    return InternalPersonProfileDao.getProfileByEmail(environment, email);
  }
}

class InternalStudentLevelsDao {
  static async changeStudentLevel(
    environment: Environment,
    personId: number,
    contactId: string,
    levelNum: number,
  ): Promise<unknown> {
    const url = `${hostsConfig[environment].internalProfileServiceUrl}/internal/persons/levels`;
    return (await axios.put(url, { personId, contactId, levelNum })).data;
  }
}

export class InternalStudentLevelsService {
  static async changeStudentLevel(
    environment: Environment,
    personId: number,
    contactId: string,
    levelNum: number,
  ) {
    required('Invalid personId or levelNum', personId, contactId, levelNum);
    return InternalStudentLevelsDao.changeStudentLevel(environment, personId, contactId, levelNum);
  }
}
