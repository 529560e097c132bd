/** What a phone is handed: the line that it shows, and data for the app. */
export type Push = { body?: string; payload?: Record<string, unknown> };

/** What arrives at the providers that phones report to, and what these answer. */
export const createDevice = () => ({
  /** Texts by key; the app reads JSON where a text is some. */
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
  /** How the student came to the app: a text of the store, and links. */
  installReferrer: {} as { referrer?: string; failure?: { message: string } },
  linkOpens: [] as { uri?: string; params?: Record<string, unknown>; error?: string }[],
  attributionEvents: [] as { name: string; customData: Record<string, string> }[],
  /** Documents of the cloud database, by their path. */
  documents: new Map<string, unknown>(),
  /** The pages that listen for pushes; each is called with what arrives. */
  pushListeners: new Set<(push: Push) => void>(),
  /** Tokens that prove a genuine app, as they were handed out. */
  attestations: new Set<string>(),
});
