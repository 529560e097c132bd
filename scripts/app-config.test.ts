import { execFile } from 'node:child_process';
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { promisify } from 'node:util';
import plist from '@expo/plist';
import { AndroidConfig } from 'expo/config-plugins';
import permissionTexts from '../src/assets/permission-texts.json';

const run = promisify(execFile);

/** The phones' projects as they are generated for a build, in a folder that goes again. */
const generate = async (settings: Record<string, string>) => {
  const folder = mkdtempSync(join(tmpdir(), 'talkvane-'));
  const read = (file: string) => readFileSync(join(folder, file), 'utf8');
  const readList = (file: string) => plist.parse(read(`ios/Talkvane/${file}`));
  const expo = async (...command: string[]) => {
    const env = { ...process.env, ...settings };
    return (await run('npx', command, { cwd: folder, env, maxBuffer: 2 ** 24 })).stdout;
  };
  /** The packages with native code in the build. */
  const findLinked = async (platform: string, project: string) => {
    const leftOut = /exclude\W+\['(.+)'\]/.exec(read(project))?.slice(1) ?? [];
    const ask = async (...question: string[]) =>
      JSON.parse(await expo('expo-modules-autolinking', ...question, '-p', platform, '--json'));
    const [{ dependencies }, { modules }] = await Promise.all([
      ask('react-native-config'),
      ask('resolve', ...leftOut.flatMap((name) => ['-e', name])),
    ]);
    return [...Object.keys(dependencies), ...modules.map(({ packageName }: never) => packageName)];
  };
  try {
    for (const path of ['app.config.ts', 'react-native.config.js', 'package.json', 'modules'])
      cpSync(path, join(folder, path), { recursive: true });
    cpSync('src/assets', join(folder, 'src/assets'), { recursive: true });
    symlinkSync(resolve('node_modules'), join(folder, 'node_modules'));
    writeFileSync(join(folder, 'services.json'), '{}');
    writeFileSync(join(folder, 'services.plist'), plist.build({}));
    await expo('expo', 'prebuild', '--no-install', '--platform', 'all');
    const { manifest } = await AndroidConfig.Manifest.readAndroidManifestAsync(
      join(folder, 'android/app/src/main/AndroidManifest.xml'),
    );
    const [ios, android] = await Promise.all([
      findLinked('ios', 'ios/Podfile'),
      findLinked('android', 'android/settings.gradle'),
    ]);
    return {
      linked: { ios, android },
      infoPlist: readList('Info.plist'),
      entitlements: readList('Talkvane.entitlements'),
      privacy: readList('PrivacyInfo.xcprivacy'),
      texts: Object.fromEntries(
        ['en', 'es', 'pt', 'tr'].map((language) => [
          language,
          read(`ios/Talkvane/Supporting/${language}.lproj/InfoPlist.strings`),
        ]),
      ),
      permissions: manifest['uses-permission']!.map(({ $ }) => $),
      app: manifest.application![0],
    };
  } finally {
    rmSync(folder, { recursive: true });
  }
};

const hosts = ['m.school.example', 'school.link.example', 'school-alternate.link.example'];

let bare: Awaited<ReturnType<typeof generate>>;
let projects: typeof bare;
beforeAll(async () => {
  [bare, projects] = await Promise.all([
    generate({}),
    generate({
      EXPO_PUBLIC_SCHOOL_URL: 'https://{service}.school.example',
      EXPO_PUBLIC_WEB_ORIGIN: 'https://m.school.example',
      ATTRIBUTION_DOMAINS: 'school.link.example, school-alternate.link.example',
      ATTRIBUTION_KEY: 'key',
      GOOGLE_SERVICES_JSON: './services.json',
      GOOGLE_SERVICE_INFO_PLIST: './services.plist',
    }),
  ]);
}, 240_000);

test.each(['ios', 'android'] as const)(
  "on %s the outside providers' native code joins only builds with their settings",
  (platform) => {
    const providers = [
      '@config-plugins/react-native-branch',
      '@react-native-firebase/analytics',
      '@react-native-firebase/app',
      '@react-native-firebase/app-check',
      '@react-native-firebase/remote-config',
      'react-native-branch',
    ];
    const linked = projects.linked[platform];
    expect(linked).toEqual(expect.arrayContaining(providers));
    expect(new Set(bare.linked[platform])).toEqual(
      new Set(linked.filter((name) => !providers.includes(name))),
    );
  },
);

test("Apple's word on ads comes from our own module", () => {
  expect(bare.linked.ios).toContain('ad-attribution');
});

// The app looks for them by these names, and would take a renamed one for left out.
test.each([
  ['@react-native-firebase/app/specs/NativeRNFBTurboApp.ts', "'NativeRNFBTurboApp'"],
  ['react-native-branch/src/RNBranch.js', 'NativeModules.RNBranch'],
])('%s still asks for %s', (file, name) => {
  expect(readFileSync(`node_modules/${file}`, 'utf8')).toContain(name);
});

test.each(['en', 'es', 'pt', 'tr'] as const)(
  'in %s, iOS says why it asks for a permission, without which it ends the app',
  (language) => {
    for (const [permission, texts] of Object.entries(permissionTexts)) {
      expect(bare.texts[language]).toContain(`"${texts[language]}"`);
      expect(bare.infoPlist[permission]).toBe(texts.en);
    }
  },
);

test('links to the web site and of the link provider open the app on both systems', () => {
  expect(projects.entitlements['com.apple.developer.associated-domains']).toEqual(
    hosts.map((host) => `applinks:${host}`),
  );
  const verified = projects.app.activity![0]['intent-filter']!.filter(
    ({ $ }) => $ && 'android:autoVerify' in $,
  );
  expect(verified.map(({ data }) => data?.[0].$['android:host'])).toEqual(hosts);
});

test('iPhones reach the local school, and a real one by secure connections only', () => {
  expect(bare.infoPlist.NSAppTransportSecurity).toEqual({ NSAllowsArbitraryLoads: true });
  expect(projects.infoPlist.NSAppTransportSecurity.NSAllowsArbitraryLoads).toBe(false);
});

test('the tutor is heard behind other apps, and only tablets turn', () => {
  expect(bare.infoPlist).toMatchObject({
    UIBackgroundModes: ['audio'],
    UISupportedInterfaceOrientations: ['UIInterfaceOrientationPortrait'],
    'UISupportedInterfaceOrientations~ipad': { length: 4 },
  });
  expect(bare.app.activity![0].$['android:screenOrientation']).toBeUndefined();
});

test('Android leaves secrets out of its backups', () => {
  expect(bare.app.$).toMatchObject({
    'android:dataExtractionRules': '@xml/secure_store_data_extraction_rules',
    'android:fullBackupContent': '@xml/secure_store_backup_rules',
  });
});

test('Android is not asked to draw over other apps, and Apple is told what the app reads and sends', () => {
  const overlay = bare.permissions.find(
    (one) => one['android:name'] === 'android.permission.SYSTEM_ALERT_WINDOW',
  );
  expect(overlay).toMatchObject({ 'tools:node': 'remove' });
  expect(bare.privacy.NSPrivacyAccessedAPITypes).toHaveLength(4);
  expect(JSON.stringify(bare.privacy.NSPrivacyCollectedDataTypes)).toMatch(
    /EmailAddress.*AudioData/,
  );
});
