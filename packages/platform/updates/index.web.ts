import { fetchWithTimeout } from '../fetch-with-timeout';
import type { InstalledUpdate, UpdateSync } from './contract';

export type { InstalledUpdate, UpdateStatus } from './contract';

/** Reloads the app, on the same page or at the address `at`. */
export const restartApp = async ({ at }: { at?: string } = {}) => {
  if (at) window.history.replaceState(null, '', at);
  // Skips the browser's question about unsaved work, because the student can't stay on the page.
  const leave = (event: Event) => event.stopImmediatePropagation();
  window.addEventListener('beforeunload', leave, { capture: true });
  window.location.reload();
};

/** Whether the page can be reloaded. Without a connection, a reload would show the browser's error page. */
export const canRestart = () =>
  fetchWithTimeout(window.location.href, { method: 'HEAD', cache: 'no-store' }).then(
    ({ ok }) => ok,
    () => false,
  );

/** Always null: browsers use the page's address instead. */
export const getStartingLink = (_isSignedIn: boolean) => null;

/** Finishes at once: browsers load the newest code with every page. */
export const syncUpdate = async (_deploymentKey: string, { onStatus }: UpdateSync) =>
  onStatus?.('done');

export const getInstalledUpdate = async (): Promise<InstalledUpdate | undefined> => undefined;
