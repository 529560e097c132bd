const missed = new Set<string>();

/**
 * Loads an outside provider's package. A build without the provider's settings has no native half for it, see
 * react-native.config.js, and the package would miss that as soon as it loads.
 */
export const loadProvider = <T>(isInBuild: boolean, loss: string, load: () => T): T | undefined => {
  if (isInBuild) return load();
  if (!missed.has(loss)) console.info(`This build ${loss}.`);
  missed.add(loss);
  return undefined;
};
