/** The version of the running code, which updates over the air can move ahead of the installed app. */
export const version = process.env.EXPO_PUBLIC_VERSION ?? '';
