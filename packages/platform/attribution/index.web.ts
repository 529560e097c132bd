import { askDeviceService } from '../device/service';
import { reportError } from '../report';
import type { AdAttribution, InstallReferrer, LinkListener, LinkOpen } from './contract';

export type { InstallReferrer, LinkParameters } from './contract';

/** Tells of the links that opened the app before it asked. */
export const followLinks = ({ onOpenStart, onOpenComplete }: LinkListener) => {
  let isFollowing = true;
  const hear = async () => {
    const opens = await askDeviceService<LinkOpen[]>('/link-opens');
    for (const open of isFollowing ? opens : []) {
      onOpenStart({ uri: open.uri, cachedInitialEvent: true });
      onOpenComplete(open);
    }
  };
  hear().catch(reportError);
  return () => {
    isFollowing = false;
  };
};

/** Resolves when the provider has taken the event. */
export const logAttributionEvent = async (name: string, customData: Record<string, string>) => {
  await askDeviceService('/attribution-events', { name, customData });
};

export const readInstallReferrer = () => askDeviceService<InstallReferrer>('/install-referrer');

/** Whether the phone's maker tells which ad led to an install. */
export const hasAdAttribution = false;

export const readAdAttribution = async (): Promise<AdAttribution | null> => null;
