/** Browsers know no such permission. */
export const requestTrackingPermission = async () => {};
