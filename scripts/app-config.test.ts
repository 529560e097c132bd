import { execFileSync } from 'node:child_process';

/** What Expo would write into the phones' projects. */
const introspect = () => {
  const printed = execFileSync('npx', ['expo', 'config', '--type', 'introspect', '--json'], {
    encoding: 'utf8',
    env: {
      ...process.env,
      EXPO_PUBLIC_WEB_ORIGIN: 'https://m.school.example',
      ATTRIBUTION_DOMAINS: 'school.link.example, school-alternate.link.example',
    },
  });
  const { ios, android } = JSON.parse(printed)._internal.modResults;
  return { ios, app: android.manifest.manifest.application[0] };
};

const { ios, app } = introspect();
const hosts = ['m.school.example', 'school.link.example', 'school-alternate.link.example'];

test.each(['Microphone', 'Camera', 'PhotoLibrary', 'UserTracking'])(
  'iOS can ask for the permission %s, without which it ends the app',
  (permission) => {
    const text = ios.infoPlist[`NS${permission}UsageDescription`];
    expect(text).toMatch(/\w+ \w+/);
    // The plugins' own words.
    expect(text).not.toMatch(/PRODUCT_NAME/);
  },
);

test('links to the web site and of the link provider open the app on both systems', () => {
  expect(ios.entitlements['com.apple.developer.associated-domains']).toEqual(
    hosts.map((host) => `applinks:${host}`),
  );
  type Filter = { $?: object; data?: { $: Record<string, string> }[] };
  const verified = app.activity[0]['intent-filter'].filter(
    ({ $ = {} }: Filter) => 'android:autoVerify' in $,
  );
  expect(verified.map(({ data }: Filter) => data?.[0].$['android:host'])).toEqual(hosts);
});

test('Android leaves secrets out of its backups', () => {
  expect(app.$['android:dataExtractionRules']).toBe('@xml/secure_store_data_extraction_rules');
  expect(app.$['android:fullBackupContent']).toBe('@xml/secure_store_backup_rules');
});
