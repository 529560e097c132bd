import type { InstalledUpdate, UpdateSync } from './contract';

export type { InstalledUpdate, UpdateStatus, UpdateSync } from './contract';

/** Starts the app's code again from the top. */
export const restartApp = async () => window.location.reload();

/** A browser gets new code with every load of the page. */
export const syncUpdate = async (_deploymentKey: string, { onStatus }: UpdateSync) =>
  onStatus?.('done');

export const getInstalledUpdate = async (): Promise<InstalledUpdate | undefined> => undefined;
