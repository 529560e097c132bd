import * as Device from 'expo-device';

/** What a report says of the device, so that its problem can be seen again on a like one. */
export const getDeviceFacts = async () => ({
  /** Whether this is the app itself, not its web page. */
  isPhoneApp: !!Device.brand,
  manufacturer: Device.manufacturer,
  model: Device.modelName,
  systemVersion: Device.osVersion,
  system: `${Device.osName}-${Device.osVersion}`,
  browser: 'mobile',
});
