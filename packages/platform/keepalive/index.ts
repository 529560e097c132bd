/** Empty: phones end all requests when the app is killed, and no option prevents that. */
export const keepaliveOptions = {};
