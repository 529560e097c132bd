const loggedLimitations = new Set<string>();

/**
 * Loads the package of a third-party provider. Returns `undefined` if the build lacks the package's native
 * module, because the package would throw. react-native.config.js leaves the module out of builds without the
 * provider's settings.
 */
export const loadProvider = <T>(
  isInBuild: boolean,
  limitation: string,
  load: () => T,
): T | undefined => {
  if (isInBuild) return load();
  if (!loggedLimitations.has(limitation)) console.info(`This build ${limitation}.`);
  loggedLimitations.add(limitation);
  return undefined;
};
