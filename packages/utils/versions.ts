import coerce from 'semver/functions/coerce';
import gte from 'semver/functions/gte';

/**
 * Whether a version reaches a minimum, compared part by part. Remote values may turn a short version
 * into a number (3.4); without a version on either side the minimum counts as not reached.
 */
export const isAtLeastVersion = (version: unknown, minimum: unknown) => {
  const [own, least] = [version, minimum].map((text) => coerce(`${text ?? ''}`));
  return !!own && !!least && gte(own, least);
};
