import Constants from 'expo-constants';

/** The version of the running code, which updates over the air can move ahead of the installed app. */
export const version = Constants.expoConfig?.version ?? '';
