import { compare, validate } from 'compare-versions';

/**
 * Whether a version reaches a minimum, compared part by part. Remote values may turn a short version
 * into a number (3.4); without a version on either side the minimum counts as not reached.
 */
export const isAtLeastVersion = (version: unknown, minimum: unknown) => {
  const [own, least] = [version, minimum].map((text) => `${text ?? ''}`);
  return validate(own) && validate(least) && compare(own, least, '>=');
};
