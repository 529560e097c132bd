export { isReported, log, reportError, reportOnce } from './report';
export {
  cookieDomain,
  ENVIRONMENT,
  serviceUrl,
  settings,
  START_TIMEOUT_MS,
  type Environment,
} from './settings';
export { getUserAgent } from './user-agent';
export { setAudioMode } from './audio-mode';
export { useAudioClip } from './audio-clip/useAudioClip';
export type { AudioClipSource, AudioClipStatus } from './audio-clip/contract';
export { requestMicrophone, type MicrophonePermission } from './microphone-permission';
export { askForMicrophone, deleteRecording, openRecorder } from './recorder/recorder';
export type { Recorder, RecorderStatus } from './recorder/contract';
export { joinMeeting, startMeetings } from './meetings';
export { openExternalPageOrThrow } from './open-page';
export { isWebAddress, PopupBlockedError } from './open-page/contract';
export { reserveTab } from './open-page/tab';
export { requestTrackingPermission } from './tracking-permission';
export { WebView, type WebViewProps } from './web-view';
export { confirmInAlert, registerAlertRenderer, showAlert, type AlertContent } from './alert';
export { announce, useAnnounced } from './announce';
export { analytics, type EventParameters } from './analytics';
export { getAttestationToken, initAppAttestation } from './attestation';
export {
  followLinks,
  hasAdAttribution,
  logAttributionEvent,
  readAdAttribution,
  readInstallReferrer,
  type InstallReferrer,
  type LinkParameters,
} from './attribution';
export { getDeviceCountry, getDeviceLocale, installedApp, lockPhoneToPortrait } from './device';
export { getDeviceFacts } from './device-facts';
export { trackDialog, useDeferUpdates } from './open-dialogs';
export { useUnsaved } from './unsaved';
export { canPreload, watchConnection } from './connection';
export { saveDocument } from './documents';
export { fetchJson, fetchWithTimeout, SEND_TIMEOUT_MS } from './fetch-with-timeout';
export { errorReports } from './error-reports';
export { LinearGradient, type LinearGradientProps } from './gradient';
export { fastStorage } from './fast-storage';
export {
  i18n,
  isTranslated,
  loadTexts,
  markTranslated,
  textsOf,
  useSettledLanguage,
} from './localization';
export { claimFromOtherTabs, watchOtherTabs } from './other-tabs';
export { keepaliveOptions } from './keepalive';
export { backoffDelay, refetchWhileFailing } from './backoff';
export { pickPicture } from './pictures/pictures';
export type { PictureSource } from './pictures/contract';
export type { Push } from './push/contract';
export {
  finishPushUnregistration,
  listenToPushes,
  unregisterPushes,
  watchPushToken,
} from './push/push';
export { playHaptic, type Haptic } from './haptics';
export { remoteValues } from './remote-values';
export { ECNotification, videoLessons } from './video-lessons';
export { useOnAppResume } from './resume';
export { shortLivedSecrets } from './short-lived-secrets';
export { isSchoolTimeOld, schoolNow, syncSchoolTime } from './school-clock';
export { secureStorage } from './secure-storage';
export { storage } from './storage';
export {
  canRestart,
  getInstalledUpdate,
  getStartingLink,
  restartApp,
  syncUpdate,
  type InstalledUpdate,
  type UpdateStatus,
} from './updates';
