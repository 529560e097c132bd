/** The version of the running code. After an over-the-air update it is newer than the installed app's. */
export const version = process.env.EXPO_PUBLIC_VERSION ?? '';
