import { compare, validate } from 'compare-versions';

/**
 * Whether a version is at least the minimum. Accepts numbers, because remote config may turn a short version
 * into one (3.4). False if one of the versions is missing.
 */
export const isAtLeastVersion = (version: unknown, minimum: unknown) => {
  const [own, least] = [version, minimum].map((text) => `${text ?? ''}`);
  return validate(own) && validate(least) && compare(own, least, '>=');
};
