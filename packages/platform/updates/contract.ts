/** The progress of an over-the-air update. */
export type UpdateStatus = 'checking' | 'awaiting-user' | 'downloading' | 'installing' | 'done';

export type UpdateSync = {
  /** Restarts into new code at once, or when the student next comes back to the app. */
  install: 'immediate' | 'on-next-resume';
  /** Called before a download, with the release's description. False cancels the download. */
  confirm?: (description: string) => Promise<boolean>;
  onStatus?: (status: UpdateStatus) => void;
  onProgress?: (receivedBytes: number, totalBytes: number) => void;
};

export type InstalledUpdate = { label: string; description: string };
