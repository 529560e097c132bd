/** Where over-the-air updates of the phones' code come from. */
export const deploymentKeys = {
  prod: {
    ios: process.env.EXPO_PUBLIC_IOS_DEPLOYMENT_KEY || '',
    android: process.env.EXPO_PUBLIC_ANDROID_DEPLOYMENT_KEY || '',
  },
  stg: {
    ios: process.env.EXPO_PUBLIC_IOS_STAGING_DEPLOYMENT_KEY || '',
    android: process.env.EXPO_PUBLIC_ANDROID_STAGING_DEPLOYMENT_KEY || '',
  },
};
