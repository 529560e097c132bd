import { fetchInTime } from '../patient-fetch';
import type { InstalledUpdate, UpdateSync } from './contract';

export type { InstalledUpdate, UpdateStatus } from './contract';

/** Starts the app's code again from the top, on the same page or at the address `at`. */
export const restartApp = async ({ at }: { at?: string } = {}) => {
  if (at) window.history.replaceState(null, '', at);
  // Nobody can stay, so nobody is asked.
  const leave = (event: Event) => event.stopImmediatePropagation();
  window.addEventListener('beforeunload', leave, { capture: true });
  window.location.reload();
};

/** Without a connection a fresh start would end on the browser's own page. */
export const canStartAnew = () =>
  fetchInTime(window.location.href, { method: 'HEAD', cache: 'no-store' }).then(
    ({ ok }) => ok,
    () => false,
  );

/** Browsers go by the page's address. */
export const getStartingLink = (_isSignedIn: boolean) => null;

/** A browser gets new code with every load of the page. */
export const syncUpdate = async (_deploymentKey: string, { onStatus }: UpdateSync) =>
  onStatus?.('done');

export const getInstalledUpdate = async (): Promise<InstalledUpdate | undefined> => undefined;
