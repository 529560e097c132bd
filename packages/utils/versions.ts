import { compare, validate } from 'compare-versions';

/**
 * Whether a version is at least the minimum. Accepts numbers, because remote config may turn a short version
 * such as "3.4" into a number. False if one of the versions is missing.
 */
export const isAtLeastVersion = (version: unknown, minimum: unknown) => {
  const [current, required] = [version, minimum].map((text) => `${text ?? ''}`);
  return validate(current) && validate(required) && compare(current, required, '>=');
};
