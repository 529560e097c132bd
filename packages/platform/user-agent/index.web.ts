export const getUserAgent = (_centrosModeEnabled: boolean) => navigator.userAgent;
