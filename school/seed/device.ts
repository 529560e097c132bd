/** A push notification: the text that the phone shows, and data for the app. */
export type Push = { body?: string; payload?: Record<string, unknown> };

/**
 * The data of the third-party services that phones use: the values that they return, and the events and reports
 * that the app has sent them.
 */
export const createDevice = () => ({
  /** Remote config. All values are strings, and some of them are JSON. */
  remoteValues: {
    minRequiredVersion: '3.0.0',
    appDownloadUrl: 'https://learn.school.localhost/download',
    isSignupButtonEnabled: 'true',
    lfaProductId: 'free-day-adult',
    lfaProducUnder18Id: 'free-day-junior',
    lfaMinSupportedVersion: '3.38.0',
    lfaAgeRangeCherryPick: '[1,2,3,4,5,6]',
    pcRevampMinSupportedVersion: '3.38.0',
    lfaRemoteConfig: '{"excludedCountries":["cu"]}',
    stgLfaRemoteConfig: '{"excludedCountries":["cu"]}',
  } as Record<string, string>,
  countryCode: 'US',
  events: [] as { name: string; parameters: Record<string, unknown>; userId: string | null }[],
  reports: [] as { message: string; details: Record<string, unknown>; tags: object }[],
  /** The app store's report on the link or ad that led to the installation. */
  installReferrer: {} as { referrer?: string; failure?: { message: string } },
  /** The links that opened the app. */
  linkOpens: [] as { uri?: string; params?: Record<string, unknown>; error?: string }[],
  attributionEvents: [] as { name: string; customData: Record<string, string> }[],
  /** Documents of the cloud database, by their path. */
  documents: new Map<string, unknown>(),
  /** Callbacks that send a push notification to each open page of the app. */
  pushListeners: new Set<(push: Push) => void>(),
  /** Issued attestation tokens, which prove that the real app sends a request. */
  attestations: new Set<string>(),
});
