import * as Device from 'expo-device';

/** The device's details for a problem report, so that the problem can be reproduced on a similar device. */
export const getDeviceInfo = async () => ({
  isPhoneApp: !!Device.brand,
  manufacturer: Device.manufacturer,
  model: Device.modelName,
  systemVersion: Device.osVersion,
  system: `${Device.osName}-${Device.osVersion}`,
  browser: 'mobile',
});
