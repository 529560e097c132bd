/**
 * What a build decides. Every value has a default that points to the local school, so that a
 * fresh clone runs; `.env.example` lists them all. The bundler writes the values in, which is why
 * each one is read by its full name.
 */
const school = {
  prod: process.env.EXPO_PUBLIC_SCHOOL_URL || 'http://{service}.school.localhost:4700',
  stg: process.env.EXPO_PUBLIC_SCHOOL_STAGING_URL || 'http://{service}.stg.school.localhost:4700',
};

/** Addresses that don't follow the school's pattern: {"prod.sso": "https://login.example.org"}. */
const exceptions: Record<string, string> = JSON.parse(process.env.EXPO_PUBLIC_SERVICE_URLS || '{}');

/** The address of a school service in an environment, without a slash at its end. */
export const serviceUrl = (environment: 'prod' | 'stg', service: string) =>
  exceptions[`${environment}.${service}`] ?? school[environment].replace('{service}', service);
