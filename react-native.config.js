/* global __dirname */
const { existsSync, readFileSync } = require('node:fs');
const { join } = require('node:path');

/** Whether "expo prebuild" has written something into a phone's project. */
const holds = (file, text = '') => {
  const path = join(__dirname, file);
  return existsSync(path) && readFileSync(path, 'utf8').includes(text);
};

/** An outside provider's native code joins only the projects that have the provider's settings. */
const linkedWith = (settings) => ({
  platforms: Object.fromEntries(
    Object.entries(settings).flatMap(([platform, place]) =>
      holds(...place) ? [] : [[platform, null]],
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
    // app.config.ts leaves its other half out, which Expo links by itself.
    'react-native-branch': linkedWith({
      ios: ['ios/Talkvane/Info.plist', 'branch_key'],
      android: ['android/app/src/main/AndroidManifest.xml', 'io.branch.sdk.BranchKey'],
    }),
  },
};
