/* global __dirname */
const { existsSync, readFileSync } = require('node:fs');
const { join } = require('node:path');

/** Whether `expo prebuild` has written this file, with this text, into a native project. */
const fileIncludes = (file, text = '') => {
  const path = join(__dirname, file);
  return existsSync(path) && readFileSync(path, 'utf8').includes(text);
};

/** Links a provider's native module only on platforms whose project has the provider's settings. */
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
    // app.config.ts excludes Branch's config plugin, which Expo links automatically.
    'react-native-branch': linkedWith({
      ios: ['ios/Talkvane/Info.plist', 'branch_key'],
      android: ['android/app/src/main/AndroidManifest.xml', 'io.branch.sdk.BranchKey'],
    }),
  },
};
