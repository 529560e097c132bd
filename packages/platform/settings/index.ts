import { deploymentKeys } from './deployment-keys';

/**
 * What a build decides. Every value has a default that points to the local school, so that a
 * fresh clone runs; `.env.example` lists them all. The bundler writes the values in, which is why
 * each one is read by its full name.
 */
export const ENVIRONMENT = { STG: 'stg', PROD: 'prod' } as const;
export type Environment = (typeof ENVIRONMENT)[keyof typeof ENVIRONMENT];

/** `npm start` and `npm run dev` pass on the port of the local school. */
const port = process.env.EXPO_PUBLIC_SCHOOL_PORT || '4700';

const school = {
  prod: process.env.EXPO_PUBLIC_SCHOOL_URL || `http://{service}.school.localhost:${port}`,
  stg:
    process.env.EXPO_PUBLIC_SCHOOL_STAGING_URL || `http://{service}.stg.school.localhost:${port}`,
};

/** Addresses that don't follow the school's pattern: {"prod.sso": "https://login.example.org"}. */
const exceptions: Record<string, string> = JSON.parse(process.env.EXPO_PUBLIC_SERVICE_URLS || '{}');

/** The address of a school service in an environment, without a slash at its end. */
export const serviceUrl = (environment: Environment, service: string) =>
  exceptions[`${environment}.${service}`] ?? school[environment].replace('{service}', service);

/** The domain above all services of an environment, for the cookies that they share. */
export const cookieDomain = (environment: Environment) =>
  /^\w+:\/\/[^./]+(\.[^:/]+)/.exec(school[environment])?.[1] ?? '';

/** What only some builds need; the features that read an empty one do without it. */
export const settings = {
  appleSearchAdsUrl: process.env.EXPO_PUBLIC_APPLE_SEARCH_ADS_URL || serviceUrl('prod', 'ads'),
  shortLinksUrl: process.env.EXPO_PUBLIC_SHORT_LINKS_URL || '',
  shortLinksKey: process.env.EXPO_PUBLIC_SHORT_LINKS_KEY || '',
  shortLinksDomain: process.env.EXPO_PUBLIC_SHORT_LINKS_DOMAIN || '',
  tagManagerId: {
    prod: process.env.EXPO_PUBLIC_TAG_MANAGER_ID || '',
    stg: process.env.EXPO_PUBLIC_TAG_MANAGER_STAGING_ID || '',
  },
  /** What writes the documents of the cloud database. */
  documentsUrl:
    process.env.EXPO_PUBLIC_DOCUMENTS_URL || `${serviceUrl('prod', 'device')}/documents`,
  /** The school's general number, for countries without one of their own. */
  defaultSupportPhone:
    process.env.EXPO_PUBLIC_SUPPORT_PHONE ||
    (process.env.EXPO_PUBLIC_SCHOOL_URL ? '' : '+1 555 010 0199'),
  /** Links to the mobile web site open in the app, and phones name it to the video host. */
  webOrigin: process.env.EXPO_PUBLIC_WEB_ORIGIN || `http://localhost:${port}`,
  /** Where students tell others what they have learnt. */
  twitterUrl: process.env.EXPO_PUBLIC_TWITTER_URL || 'https://twitter.com',
  /** Who has an address there sees the tools for trying lessons. */
  staffEmailDomain: process.env.EXPO_PUBLIC_STAFF_EMAIL_DOMAIN || 'staff.example',
  /** Passes the students' opinions of the app on to the survey service, whose key it holds. */
  surveysUrl: process.env.EXPO_PUBLIC_SURVEYS_URL || serviceUrl('prod', 'surveys'),
  coachTermsUrl:
    process.env.EXPO_PUBLIC_COACH_TERMS_URL || `${serviceUrl('prod', 'learn')}/coach-terms`,
  stagingCoachChatLink: process.env.EXPO_PUBLIC_STAGING_COACH_CHAT_LINK || '',
  deploymentKeys,
};

/** How long a start waits for an answer that it can do without. */
export const START_PATIENCE_MS = 5000;
