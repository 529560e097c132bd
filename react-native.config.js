/* global __dirname */
const { existsSync, readFileSync } = require('node:fs');
const { join } = require('node:path');

/**
 * Whether a file of a native project exists and contains `text`. `expo prebuild` generates the native projects.
 */
const fileIncludes = (file, text = '') => {
  const path = join(__dirname, file);
  return existsSync(path) && readFileSync(path, 'utf8').includes(text);
};

/** Links a native module only on platforms whose native project contains the settings for it. */
const linkedWith = (settings) => ({
  platforms: Object.fromEntries(
    Object.entries(settings).flatMap(([platform, expectedFile]) =>
      fileIncludes(...expectedFile) ? [] : [[platform, null]],
    ),
  ),
});

const firebase = linkedWith({
  ios: ['ios/Talkvane/GoogleService-Info.plist'],
  android: ['android/app/google-services.json'],
});

module.exports = {
  dependencies: {
    '@react-native-firebase/app': firebase,
    '@react-native-firebase/analytics': firebase,
    '@react-native-firebase/app-check': firebase,
    '@react-native-firebase/remote-config': firebase,
    'react-native-branch': linkedWith({
      ios: ['ios/Talkvane/Info.plist', 'branch_key'],
      android: ['android/app/src/main/AndroidManifest.xml', 'io.branch.sdk.BranchKey'],
    }),
  },
};
