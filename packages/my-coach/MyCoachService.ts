import type { Environment } from '@talkvane/platform';
import { asRecord, hostsConfig, path } from '@talkvane/services';
import axios from 'axios';

/** The coaches that a company pays for. */
export type CoachTeamData = {
  /** The page on which students book a session. */
  calendlyUrl: string;
};

class MyCoachDao {
  static async getCoachTeamData(environment: Environment, contactId: string) {
    const url = `${hostsConfig[environment].courseServiceHost}${path('/v1/coaches', contactId)}`;
    return asRecord((await axios.post<CoachTeamData>(url, {})).data);
  }
}

export class MyCoachService {
  static async getCoachTeamData(environment: Environment, contactId?: string) {
    if (!contactId) throw new Error('Missing contactId');
    return MyCoachDao.getCoachTeamData(environment, contactId);
  }
}
