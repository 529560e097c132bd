import { deploymentKeys } from './deployment-keys';

/**
 * The settings of a build. Each has a default for the local school, so that a fresh clone runs;
 * `.env.example` lists them all. Write out a variable's full name, otherwise the bundler doesn't insert its
 * value.
 */

export const ENVIRONMENT = { STG: 'stg', PROD: 'prod' } as const;
export type Environment = (typeof ENVIRONMENT)[keyof typeof ENVIRONMENT];

/** The port of the local school, which `npm start` and `npm run dev` pass on. */
const port = process.env.EXPO_PUBLIC_SCHOOL_PORT || '4700';

const school = {
  prod: process.env.EXPO_PUBLIC_SCHOOL_URL || `http://{service}.school.localhost:${port}`,
  stg:
    process.env.EXPO_PUBLIC_SCHOOL_STAGING_URL || `http://{service}.stg.school.localhost:${port}`,
};

/**
 * Service URLs that replace those from `school`, such as {"prod.sso": "https://login.example.org"}.
 */
const urlOverrides: Record<string, string> = JSON.parse(
  process.env.EXPO_PUBLIC_SERVICE_URLS || '{}',
);

/** The URL of a school service in an environment, without a slash at its end. */
export const serviceUrl = (environment: Environment, service: string) =>
  urlOverrides[`${environment}.${service}`] ?? school[environment].replace('{service}', service);

/** The parent domain of all services of an environment, for the cookies that they share. */
export const cookieDomain = (environment: Environment) =>
  /^\w+:\/\/[^./]+(\.[^:/]+)/.exec(school[environment])?.[1] ?? '';

/** Settings that only some builds need. If one is empty, the app works without it. */
export const settings = {
  appleSearchAdsUrl: process.env.EXPO_PUBLIC_APPLE_SEARCH_ADS_URL || serviceUrl('prod', 'ads'),
  shortLinksUrl: process.env.EXPO_PUBLIC_SHORT_LINKS_URL || '',
  shortLinksKey: process.env.EXPO_PUBLIC_SHORT_LINKS_KEY || '',
  shortLinksDomain: process.env.EXPO_PUBLIC_SHORT_LINKS_DOMAIN || '',
  tagManagerId: {
    prod: process.env.EXPO_PUBLIC_TAG_MANAGER_ID || '',
    stg: process.env.EXPO_PUBLIC_TAG_MANAGER_STAGING_ID || '',
  },
  /** The service that writes documents to the cloud database. */
  documentsUrl:
    process.env.EXPO_PUBLIC_DOCUMENTS_URL || `${serviceUrl('prod', 'device')}/documents`,
  /** The school's general support number, for countries without a number of their own. */
  defaultSupportPhone:
    process.env.EXPO_PUBLIC_SUPPORT_PHONE ||
    (process.env.EXPO_PUBLIC_SCHOOL_URL ? '' : '+1 555 010 0199'),
  /**
   * The mobile web site, whose links open the app on phones. Phones also send its URL to the video host as the
   * referrer.
   */
  webOrigin: process.env.EXPO_PUBLIC_WEB_ORIGIN || `http://localhost:${port}`,
  /** The social network on which students share their progress. */
  twitterUrl: process.env.EXPO_PUBLIC_TWITTER_URL || 'https://twitter.com',
  /** Accounts with an email address of this domain see the tools for testing lessons. */
  staffEmailDomain: process.env.EXPO_PUBLIC_STAFF_EMAIL_DOMAIN || 'staff.example',
  /** The server that forwards students' feedback about the app to the survey service, and adds the key. */
  surveysUrl: process.env.EXPO_PUBLIC_SURVEYS_URL || serviceUrl('prod', 'surveys'),
  coachTermsUrl:
    process.env.EXPO_PUBLIC_COACH_TERMS_URL || `${serviceUrl('prod', 'learn')}/coach-terms`,
  stagingCoachChatLink: process.env.EXPO_PUBLIC_STAGING_COACH_CHAT_LINK || '',
  deploymentKeys,
};

/** The timeout of requests at app start whose responses the app can do without. */
export const START_TIMEOUT_MS = 5000;
