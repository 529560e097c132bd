/** No-op: browsers have no such permission. */
export const requestTrackingPermission = async () => {};
