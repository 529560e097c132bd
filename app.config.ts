import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'Talkvane',
  slug: 'talkvane',
  version: '3.40.0',
  scheme: 'talkvane',
  orientation: 'default',
  userInterfaceStyle: 'light',
  ios: {
    bundleIdentifier: 'com.talkvane.learningplatform',
    buildNumber: '1',
    supportsTablet: true,
  },
  android: { package: 'com.talkvane.learningplatform', versionCode: 1 },
  web: { bundler: 'metro', output: 'single' },
};

export default config;
