import { reloadAppAsync } from 'expo';
import { addNotificationResponseReceivedListener } from 'expo-notifications';
import * as Updates from 'expo-updates';
import { AppState, Linking } from 'react-native';
import { isCovered } from '../cover';
import { fastStorage } from '../fast-storage';
import type { InstalledUpdate, UpdateSync } from './contract';

export type { InstalledUpdate, UpdateStatus } from './contract';

/** The system goes on naming the link that started the app, also to code that starts again. */
const LINK_USED = 'updates.linkUsed';
const wasLinkUsed = !!fastStorage.getBoolean(LINK_USED);
fastStorage.delete(LINK_USED);
let isLinkUsed = wasLinkUsed;

/** The link that started the app, until it has led a student somewhere and the code restarts. */
export const getStartingLink = (isSignedIn: boolean) => {
  isLinkUsed ||= isSignedIn;
  return wasLinkUsed ? null : Linking.getInitialURL();
};

const restartBy = (reload: () => Promise<void>) => {
  fastStorage.set(LINK_USED, isLinkUsed);
  return reload();
};

/** Starts the app's code again from the top: the same code, also when newer has been fetched. */
export const restartApp = (_place?: { at?: string }) => restartBy(reloadAppAsync);

/** Phones have their code with them. */
export const canStartAnew = async () => true;

const describe = (manifest: object | undefined) => {
  const metadata = manifest && 'metadata' in manifest ? manifest.metadata : undefined;
  const message = metadata && typeof metadata === 'object' && 'message' in metadata;
  return message ? String(metadata.message) : '';
};

let isWaiting = false;
let wasAway = false;

// Listens before the app does: the search that it begins on every return would hold a restart up.
AppState.addEventListener('change', (state) => {
  if (state === 'background') wasAway = !isCovered();
  if (state !== 'active') return;
  // A glance at the notifications is no return: it must not end a lesson.
  if (wasAway && isWaiting) restartBy(Updates.reloadAsync);
  wasAway = false;
});

// The push or the link that brings a student back is to open; a restart would lose it.
const stay = () => {
  wasAway = false;
};
addNotificationResponseReceivedListener(stay);
Linking.addEventListener('url', stay);

/** Fetches newer code of a deployment, if there is any. Builds without an update address have none. */
export const syncUpdate = async (
  deploymentKey: string,
  { install, confirm, onStatus, onProgress }: UpdateSync,
) => {
  if (!Updates.isEnabled) return onStatus?.('done');
  try {
    onStatus?.('checking');
    Updates.setUpdateRequestHeadersOverride({ 'expo-channel-name': deploymentKey });
    const found = await Updates.checkForUpdateAsync();
    if (!found.isAvailable) return;
    if (confirm) {
      onStatus?.('awaiting-user');
      if (!(await confirm(describe(found.manifest)))) return;
    }
    onStatus?.('downloading');
    onProgress?.(0, 1);
    const fetched = await Updates.fetchUpdateAsync();
    onProgress?.(1, 1);
    if (!fetched.isNew) return;
    onStatus?.('installing');
    if (install === 'immediate') await restartBy(Updates.reloadAsync);
    else isWaiting = true;
  } finally {
    onStatus?.('done');
  }
};

/** The over-the-air update that runs now; none when it is the code the app came with. */
export const getInstalledUpdate = async (): Promise<InstalledUpdate | undefined> =>
  Updates.updateId && !Updates.isEmbeddedLaunch
    ? { label: Updates.updateId, description: describe(Updates.manifest) }
    : undefined;
