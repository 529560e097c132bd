export const ProgressPageEventType = {
  DOWNLOAD_CERTIFICATE: 'DownloadCertificate',
  SHARE_CERTIFICATE: 'ShareCertificate',
} as const;
export type ProgressPageEventType =
  (typeof ProgressPageEventType)[keyof typeof ProgressPageEventType];
