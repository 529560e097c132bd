import { fetchWithTimeout } from '../fetch-with-timeout';
import type { InstalledUpdate, UpdateSync } from './contract';

export type { InstalledUpdate, UpdateStatus } from './contract';

/** Reloads the app, on the same page or at the path `at`. */
export const restartApp = async ({ at }: { at?: string } = {}) => {
  if (at) window.history.replaceState(null, '', at);
  // Skips the browser's question about unsaved work, because the app must reload in any case.
  const skipQuestion = (event: Event) => event.stopImmediatePropagation();
  window.addEventListener('beforeunload', skipQuestion, { capture: true });
  window.location.reload();
};

/** Whether the page can be reloaded. Without a connection, a reload would show the browser's error page. */
export const canRestart = () =>
  fetchWithTimeout(window.location.href, { method: 'HEAD', cache: 'no-store' }).then(
    ({ ok }) => ok,
    () => false,
  );

/** Returns no link, because in browsers React Navigation reads the page's URL itself. */
export const getStartingLink = (_isSignedIn: boolean) => null;

/** Only reports `done`: browsers load the newest code with every page, so there is nothing to download. */
export const syncUpdate = async (_deploymentKey: string, { onStatus }: UpdateSync) =>
  onStatus?.('done');

export const getInstalledUpdate = async (): Promise<InstalledUpdate | undefined> => undefined;
