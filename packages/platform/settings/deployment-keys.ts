/** The keys that select the phones' channel for over-the-air updates. */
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
