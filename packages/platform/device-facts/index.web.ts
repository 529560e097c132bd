import type { Parser } from 'bowser';

const unknown: Parser.ParsedResult = { browser: {}, os: {}, platform: {}, engine: {} };

/** Reads the browser's details. The library for that is only loaded when a student sends a report. */
export const getDeviceFacts = async () => {
  // Loading the library fails if the server has a newer app. The report then lacks these details.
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
