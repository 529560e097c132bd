/**
 * The version of the running code. After an over-the-air update, it is newer than the version from the store.
 */
export const version = process.env.EXPO_PUBLIC_VERSION ?? '';
