import type { Parser } from 'bowser';

const unknown: Parser.ParsedResult = { browser: {}, os: {}, platform: {}, engine: {} };

/** Returns the browser's details. The library for that only loads when a student sends a report. */
export const getDeviceInfo = async () => {
  // Loading the library fails if a new version of the app has replaced its file. The report then lacks these
  // details.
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
