const loggedLimitations = new Set<string>();

/**
 * Loads a third-party provider's package, unless the build lacks its native module: then the package would
 * throw as soon as it loads. Builds without the provider's settings leave the module out (see
 * react-native.config.js).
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
