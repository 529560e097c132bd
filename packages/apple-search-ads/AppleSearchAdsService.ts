import { log, readAdAttribution, type Environment } from '@talkvane/platform';
import { hostsConfig, LFATokenService } from '@talkvane/services';
import axios from 'axios';

/** The credentials of the school's account at Apple Search Ads. */
export type AppleSearchAdsConfig = {
  host: string;
  clientId: string;
  clientSecret: string;
  scope: string;
  orgId: number | string;
};

export type AppleCampaign = { id: number; name: string };

type TokenGetter = () => Promise<string | null | undefined>;

const bearer = (token: string) => ({ Authorization: `Bearer ${token}` });

class AppleSearchAdsDao {
  static async getAppleSearchAdsConfiguration(environment: Environment, token: string) {
    const url = `${hostsConfig[environment].accountApiGatewayHost}/v1/apple-search-ads/configuration`;
    return (await axios.get<AppleSearchAdsConfig>(url, { headers: bearer(token) })).data;
  }

  static async getAccessToken({ host, clientId, clientSecret, scope }: AppleSearchAdsConfig) {
    // The secret is sent in the body, because URLs end up in logs.
    const credentials = new URLSearchParams({
      grant_type: 'client_credentials',
      client_id: clientId,
      client_secret: clientSecret,
      scope,
    });
    const { data } = await axios.post<{ access_token: string }>(
      `https://${host}/auth/oauth2/token`,
      credentials.toString(),
      {
        headers: {
          ...bearer(clientSecret),
          'Content-Type': 'application/x-www-form-urlencoded',
        },
      },
    );
    return data.access_token;
  }

  static async getCampaigns(environment: Environment, orgId: number | string, token: string) {
    const url = hostsConfig[environment].appleSearchAdsCampaignsUrl;
    const { data } = await axios.get<{ data: AppleCampaign[] }>(
      `${url}?limit=1000&fields=id,name`,
      {
        headers: { ...bearer(token), 'X-AP-Context': `orgId=${orgId}` },
      },
    );
    return data.data;
  }
}

export class AppleSearchAdsService {
  static async getAppleSearchAdsConfiguration(environment: Environment, getLFAToken?: TokenGetter) {
    const token = await LFATokenService.fetchLFAToken(getLFAToken);
    return AppleSearchAdsDao.getAppleSearchAdsConfiguration(environment, token);
  }

  /** Apple's data about the ad behind this install, or null if Apple returns none. */
  static async getAttributionData() {
    try {
      return await readAdAttribution();
    } catch (error) {
      log.error('Error getting adServicesAttributionData', error);
      return null;
    }
  }

  static async getAttributionDataCampaignId() {
    // TanStack Query allows `null` as a result, but not `undefined`.
    return (await AppleSearchAdsService.getAttributionData())?.campaignId ?? null;
  }

  static async getAccessToken(config?: AppleSearchAdsConfig) {
    if (!config) throw new Error('Invalid AppleSearchAdsConfig');
    return AppleSearchAdsDao.getAccessToken(config);
  }

  static async getCampaigns(environment: Environment, orgId?: number | string, token?: string) {
    if (!orgId || !token) throw new Error('Invalid params for getCampaigns');
    return AppleSearchAdsDao.getCampaigns(environment, orgId, token);
  }
}
