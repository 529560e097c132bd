import { cookieDomain, serviceUrl, settings, type Environment } from '@talkvane/platform';

const getHosts = (environment: Environment) => ({
  thirdpartyService: serviceUrl(environment, 'tools'),
  kravelServiceUrl: `${serviceUrl(environment, 'webapp')}/lp2-kravel-webapp`,
  courseServiceHost: serviceUrl(environment, 'courses'),
  progressServiceUrl: serviceUrl(environment, 'progress'),
  profileServiceUrl: serviceUrl(environment, 'profile'),
  accountApiGatewayHost: serviceUrl(environment, 'accounts'),
  internalProfileServiceUrl: serviceUrl(environment, 'internal-profile'),
  ssoServiceUrl: serviceUrl(environment, 'sso'),
  internalSsoServiceUrl: serviceUrl(environment, 'internal-sso'),
  liveclassServiceUrl: serviceUrl(environment, 'liveclasses'),
  locationServiceUrl: serviceUrl(environment, 'location'),
  privateClassTrackerUrl: serviceUrl(environment, 'classtracker'),
  vtContentUrl: serviceUrl('prod', 'lessons'),
  vtDomain: cookieDomain(environment),
  hrPortalVpn: serviceUrl(environment, 'internal-hr'),
  hrPortalAwsGateway: serviceUrl(environment, 'hr'),
  learningPlatform: serviceUrl(environment, 'learn'),
  leadServiceUrl: serviceUrl(environment, 'leads'),
  myCoachWhatsAppNumber:
    environment === 'prod' ? 'vtapp.myCoach.whatsAppNumber' : settings.stagingCoachChatLink,
  googleTagManagerId: settings.tagManagerId[environment],
  appleSearchAdsCampaignsUrl: `${settings.appleSearchAdsUrl}/api/v4/campaigns`,
  s3RootBucket: serviceUrl(environment, 'lessons'),
  aiService: serviceUrl(environment, 'ai'),
});

/**
 * Adds two lists of hosts that expect the access token. The hosts in `bearerList` expect "Bearer" before it.
 */
const addBearerListToConfig = (config: ReturnType<typeof getHosts>) => ({
  ...config,
  bearerList: [
    config.thirdpartyService,
    config.kravelServiceUrl,
    config.courseServiceHost,
    config.progressServiceUrl,
    config.locationServiceUrl,
    config.profileServiceUrl,
    config.learningPlatform,
    config.ssoServiceUrl,
  ],
  authorizationList: [config.aiService],
});

/**
 * The URLs of the school's services in both environments. The students' app has a `hostsConfig` of its own,
 * with other URLs and another `bearerList`.
 */
export const hostsConfig = {
  prod: addBearerListToConfig(getHosts('prod')),
  stg: addBearerListToConfig(getHosts('stg')),
};
