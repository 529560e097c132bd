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
      // "." and ".." can't be escaped, because in URLs, "%2E" has the same effect as a dot.
      if (/^\.\.?$/.test(`${part}`)) throw new Error(`"${part}" can't be part of a URL`);
      return encodeURIComponent(part);
    }),
  ].join('/');
