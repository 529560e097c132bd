import type { ExpoConfig } from 'expo/config';

const fontFiles = (name: string, faces: Record<string, number>) =>
  Object.entries(faces).map(([face, weight]) => ({
    path: `node_modules/@expo-google-fonts/${name.toLowerCase()}/${face}/${name}_${face}.ttf`,
    weight,
    style: face.endsWith('Italic') ? ('italic' as const) : ('normal' as const),
  }));

/** Ships with the phone apps; the browser has its own, see packages/themes/font-faces.web.ts. */
const fonts = [
  {
    fontFamily: 'Figtree',
    fontDefinitions: fontFiles('Figtree', {
      '300Light': 300,
      '400Regular': 400,
      '400Regular_Italic': 400,
      '500Medium': 500,
      '600SemiBold': 600,
      '700Bold': 700,
    }),
  },
  {
    fontFamily: 'Gabarito',
    fontDefinitions: fontFiles('Gabarito', {
      '400Regular': 400,
      '500Medium': 500,
      '600SemiBold': 600,
      '700Bold': 700,
    }),
  },
];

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
  plugins: [
    [
      'expo-font',
      {
        android: { fonts },
        ios: { fonts: fonts.flatMap((font) => font.fontDefinitions.map(({ path }) => path)) },
      },
    ],
  ],
  web: { bundler: 'metro', output: 'single' },
};

export default config;
