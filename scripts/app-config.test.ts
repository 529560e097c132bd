import { execFileSync } from 'node:child_process';
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import plist from '@expo/plist';
import { AndroidConfig } from 'expo/config-plugins';

const hosts = ['m.school.example', 'school.link.example', 'school-alternate.link.example'];

/** The phones' projects as they are generated for a build, in a folder that goes again. */
const generate = async () => {
  const folder = mkdtempSync(join(tmpdir(), 'talkvane-'));
  try {
    for (const path of ['app.config.ts', 'package.json', 'src/assets'])
      cpSync(path, join(folder, path), { recursive: true });
    symlinkSync(resolve('node_modules'), join(folder, 'node_modules'));
    execFileSync('npx', ['expo', 'prebuild', '--no-install', '--platform', 'all'], {
      cwd: folder,
      stdio: 'pipe',
      env: {
        ...process.env,
        EXPO_PUBLIC_WEB_ORIGIN: 'https://m.school.example',
        ATTRIBUTION_DOMAINS: 'school.link.example, school-alternate.link.example',
      },
    });
    const ios = join(folder, 'ios/Talkvane');
    const read = (name: string) => plist.parse(readFileSync(join(ios, name), 'utf8'));
    const { manifest } = await AndroidConfig.Manifest.readAndroidManifestAsync(
      join(folder, 'android/app/src/main/AndroidManifest.xml'),
    );
    return {
      infoPlist: read('Info.plist'),
      entitlements: read('Talkvane.entitlements'),
      privacy: read('PrivacyInfo.xcprivacy'),
      permissions: manifest['uses-permission']!.map(({ $ }) => $),
      app: manifest.application![0],
    };
  } finally {
    rmSync(folder, { recursive: true });
  }
};

let projects: Awaited<ReturnType<typeof generate>>;
beforeAll(async () => {
  projects = await generate();
});

test.each(['Microphone', 'Camera', 'PhotoLibrary', 'UserTracking'])(
  'iOS can ask for the permission %s, without which it ends the app',
  (permission) => {
    const text = projects.infoPlist[`NS${permission}UsageDescription`];
    expect(text).toMatch(/\w+ \w+/);
    // The plugins' own words.
    expect(text).not.toMatch(/PRODUCT_NAME/);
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

test('Android leaves secrets out of its backups', () => {
  expect(projects.app.$['android:dataExtractionRules']).toBe(
    '@xml/secure_store_data_extraction_rules',
  );
  expect(projects.app.$['android:fullBackupContent']).toBe('@xml/secure_store_backup_rules');
});

test('Android is not asked to draw over other apps, and Apple is told what the modules read', () => {
  const overlay = projects.permissions.find(
    (one) => one['android:name'] === 'android.permission.SYSTEM_ALERT_WINDOW',
  );
  expect(overlay).toMatchObject({ 'tools:node': 'remove' });
  expect(projects.privacy.NSPrivacyAccessedAPITypes).toHaveLength(4);
});
