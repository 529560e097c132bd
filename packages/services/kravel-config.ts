import axios from 'axios';
import type { Environment } from '@talkvane/platform';
import { asRecord } from './responses';
import { hostsConfig } from './hosts';

/** The feature flags that the web app's back end sets for this app. */
export type KravelConfig = {
  lfaActivationMobileUIEnabled: boolean;
  coachMobileUIEnabled: boolean;
  miniLessonBetaUserEnabled: boolean;
  liveClassOnboardingEnabled: boolean;
  isPlatformTourGCEnabled: boolean;
  industrySpecificContentEnabled: boolean;
};

class KravelConfigDao {
  static async getKravelConfig(environment: Environment) {
    const url = `${hostsConfig[environment].kravelServiceUrl}/configurations`;
    return asRecord((await axios.get<KravelConfig>(url)).data);
  }
}

export class KravelConfigService {
  static async getKravelConfig(environment: Environment) {
    return KravelConfigDao.getKravelConfig(environment);
  }
}
