import axios from 'axios';
import type { Environment } from '@talkvane/platform';
import { asList } from './responses';
import { hostsConfig } from './hosts';

export type AgeRange = {
  ageRangeId: number;
  /** The text for students, such as "18-24 years". */
  ageRange: string;
  fromAge: number;
  toAge: number;
  displayOrder: number;
};

class AgeRangeDao {
  static async getAgeRangeData(environment: Environment) {
    const url = `${hostsConfig[environment].leadServiceUrl}/ageranges`;
    return asList((await axios.get<AgeRange[]>(url)).data, 'ageRangeId', 'ageRange');
  }
}

export class AgeRangeService {
  static async getAgeRange(environment: Environment) {
    return AgeRangeDao.getAgeRangeData(environment);
  }
}
