/** A browser's bundle is open to everyone and has no use for them. */
export const deploymentKeys = { prod: { ios: '', android: '' }, stg: { ios: '', android: '' } };
