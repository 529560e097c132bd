/** The progress of an over-the-air update. */
export type UpdateStatus = 'checking' | 'awaiting-user' | 'downloading' | 'installing' | 'done';

export type UpdateSync = {
  /** Whether the app restarts with the new code at once, or when the student next returns to the app. */
  install: 'immediate' | 'on-next-resume';
  /**
   * Called before a download, with the update's description. Cancels the download if it resolves with false.
   */
  confirm?: (description: string) => Promise<boolean>;
  onStatus?: (status: UpdateStatus) => void;
  onProgress?: (receivedBytes: number, totalBytes: number) => void;
};

export type InstalledUpdate = { label: string; description: string };
