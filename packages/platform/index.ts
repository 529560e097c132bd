export { deliverReportsTo, log, reportError } from './report';
export { cookieDomain, ENVIRONMENT, serviceUrl, settings, type Environment } from './settings';
export { setAudioMode } from './audio-mode';
export { startMeetings } from './meetings';
export { requestTrackingPermission } from './tracking-permission';
export { WebView, type WebViewProps } from './web-view';
