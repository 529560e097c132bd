import type { Parser } from 'bowser';

const unknown: Parser.ParsedResult = { browser: {}, os: {}, platform: {}, engine: {} };

/** Browsers name no maker. The library that knows them is fetched when somebody reports. */
export const getDeviceFacts = async () => {
  // A newer version of the app may have taken its place; the report matters more.
  const { browser, os, platform } = await import('bowser').then(
    ({ default: Bowser }) => Bowser.parse(navigator.userAgent),
    () => unknown,
  );
  return {
    isPhoneApp: false,
    manufacturer: platform.vendor ?? null,
    model: platform.model ?? null,
    systemVersion: os.version ?? null,
    system: [os.name, os.version].join('-'),
    browser: browser.name || (platform.type === 'mobile' ? 'mobile' : 'none'),
  };
};
