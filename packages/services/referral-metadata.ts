import axios from 'axios';
import type { Environment } from '@talkvane/platform';
import { asRecord } from './responses';
import { hostsConfig } from './hosts';
import { required } from './required';

/** A student's reward for a friend who joins. */
export type ReferralMetadata = { amount?: number; currency?: string };

class ReferralMetadataDao {
  static async getReferralMetadata(environment: Environment, countryCode: string) {
    const url = `${hostsConfig[environment].courseServiceHost}/v1/referral-metadata`;
    return asRecord((await axios.get<ReferralMetadata>(url, { params: { countryCode } })).data);
  }
}

export class ReferralMetadataService {
  static async getReferralMetadata(environment: Environment, countryCode: string) {
    required('Invalid countryCode', countryCode);
    return ReferralMetadataDao.getReferralMetadata(environment, countryCode);
  }
}
