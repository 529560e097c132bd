/** Empty: browsers don't need these keys, and anybody can read a browser's bundle. */
export const deploymentKeys = { prod: { ios: '', android: '' }, stg: { ios: '', android: '' } };
