/**
 * Joins the parts of a URL's path. Ids come from outside, so a slash, a question mark or two dots in an id
 * must not change the path.
 *
 * `hostsConfig[environment].courseServiceHost + path('/v1/lessons', uuid)`
 */
export const path = (start: string, ...parts: (string | number)[]) =>
  [
    start,
    ...parts.map((part) => {
      // URLs resolve dots even if they are encoded as "%2E".
      if (/^\.\.?$/.test(`${part}`)) throw new Error(`"${part}" can't be part of an address`);
      return encodeURIComponent(part);
    }),
  ].join('/');
