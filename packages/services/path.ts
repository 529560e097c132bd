/**
 * Joins the parts of an address' path. Ids come from outside: one with a slash, a question mark or
 * two dots must not lead elsewhere.
 *
 * `hostsConfig[environment].courseServiceHost + path('/v1/lessons', uuid)`
 */
export const path = (start: string, ...parts: (string | number)[]) =>
  [
    start,
    ...parts.map((part) => {
      // Addresses resolve dots even when they are written as "%2E".
      if (/^\.\.?$/.test(`${part}`)) throw new Error(`"${part}" can't be part of an address`);
      return encodeURIComponent(part);
    }),
  ].join('/');
