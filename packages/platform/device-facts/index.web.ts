/** Browsers name no maker. The library that knows them is fetched when somebody reports. */
export const getDeviceFacts = async () => {
  const { default: Bowser } = await import('bowser');
  const { browser, os, platform } = Bowser.parse(navigator.userAgent);
  return {
    isPhoneApp: false,
    manufacturer: platform.vendor ?? null,
    model: platform.model ?? null,
    systemVersion: os.version ?? null,
    system: [os.name, os.version].join('-'),
    browser: browser.name || (platform.type === 'mobile' ? 'mobile' : 'none'),
  };
};
