import { ENVIRONMENT, serviceUrl, settings, type Environment } from '@talkvane/platform';
import { Platform } from 'react-native';

const createHosts = (environment: Environment) => ({
  lp2ContentServicesUrl: `${serviceUrl(environment, 'slides')}/lp2-content-services-webapp`,
  kravelServiceUrl: `${serviceUrl(environment, 'webapp')}/lp2-kravel-webapp`,
  ssoServiceUrl: serviceUrl(environment, 'sso'),
  notificationServiceUrl: serviceUrl(environment, 'notifications'),
  gamificationServiceUrl: `${serviceUrl(environment, 'gamification')}/v1`,
  gamificationRulesUrl: serviceUrl(environment, 'rules'),
  locationServiceUrl: serviceUrl(environment, 'location'),
  learnosityServiceUrl: serviceUrl(environment, 'exams'),
  s3LessonsBucket: `${serviceUrl('prod', 'lessons')}/commons/resources`,
  s3RootBucket: `${serviceUrl(environment, 'lessons')}/`,
  learningPlatform: serviceUrl(environment, 'learn'),
  courseServiceHost: `${serviceUrl(environment, 'courses')}/v1`,
  // Seconds before a live class at which its sign-up opens and closes.
  liveclass: { signupStartWindowSeconds: 600, signupEndWindowSeconds: 180 },
  speechaceHost: serviceUrl(environment, 'speech'),
  notificationPollingMs: 300_000,
  iosCodePushDeploymentKey: settings.deploymentKeys[environment].ios,
  androidCodePushDeploymentKey: settings.deploymentKeys[environment].android,
  vtActivityContentUrl: `${serviceUrl('prod', 'activities')}/content_generator_v2`,
  vtActivityGeneratorPreviewUrl: serviceUrl('prod', 'generator'),
  prismicUrl: `${serviceUrl('prod', 'cms')}/api/v2`,
  classroomMeetingHost: new URL(serviceUrl(environment, 'meetings')).host,
  zoomTestLink: `${serviceUrl('prod', 'meetings')}/test/prejoin2`,
  thirdpartyService: `${serviceUrl(environment, 'tools')}/v1`,
  referralsUrl: `${serviceUrl('prod', 'lessons')}/production/private-classes/assets`,
  privateClassTrackerUrl: serviceUrl(environment, 'classtracker'),
  profileServiceUrl: serviceUrl(environment, 'profile'),
  aiService: serviceUrl(environment, 'ai'),
  progressServiceUrl: serviceUrl(environment, 'progress'),
});

type Hosts = ReturnType<typeof createHosts>;

/**
 * Adds two lists of services that need the access token. Services in `bearerList` receive it as "Bearer
 * <token>", and those in `authorizationList` without the word "Bearer".
 */
export const addBearerListToConfig = (config: Hosts) => ({
  ...config,
  authorizationList: [config.aiService],
  bearerList: [
    config.profileServiceUrl,
    config.privateClassTrackerUrl,
    config.referralsUrl,
    config.thirdpartyService,
    config.vtActivityGeneratorPreviewUrl,
    config.courseServiceHost,
    config.learningPlatform,
    config.learnosityServiceUrl,
    config.locationServiceUrl,
    config.gamificationRulesUrl,
    config.gamificationServiceUrl,
    config.notificationServiceUrl,
    config.ssoServiceUrl,
    config.kravelServiceUrl,
    config.lp2ContentServicesUrl,
  ],
});

/**
 * The addresses of the school's services. The table of the same name in `@talkvane/services` can't replace
 * this one, because some of its paths and its `bearerList` are different.
 */
export const hostsConfig = {
  [ENVIRONMENT.PROD]: addBearerListToConfig(createHosts(ENVIRONMENT.PROD)),
  [ENVIRONMENT.STG]: addBearerListToConfig(createHosts(ENVIRONMENT.STG)),
};

export type HostsConfig = (typeof hostsConfig)[Environment];

/** The key for over-the-air updates on this platform. Empty in browsers, which have no such updates. */
export const deploymentKeyOf = (config: HostsConfig) =>
  Platform.select({
    ios: config.iosCodePushDeploymentKey,
    android: config.androidCodePushDeploymentKey,
    default: '',
  });
