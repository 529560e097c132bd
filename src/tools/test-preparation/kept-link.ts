import { passingSecrets } from '@talkvane/platform';

const LINK = '__edusynch';
const EXPIRATION = 'edusynch_expiration';
const DAYS = 7;

/** The same time of the day a week later. */
const weekAfter = (now: number) => {
  const end = new Date(now);
  return end.setDate(end.getDate() + DAYS);
};

/** A sign-on link of this student that may still be used. */
export const validateCookie = async (contactId: string, now: number) => {
  const kept = await passingSecrets.getItem(LINK);
  const expiration = await passingSecrets.getItem(EXPIRATION);
  if (!kept || !expiration) return undefined;
  // Links have semicolons of their own.
  const end = kept.indexOf(';');
  // One that lasts for longer was kept while the device's date was ahead.
  const isFresh = now < Number(expiration) && Number(expiration) <= weekAfter(now);
  const isUsable = isFresh && kept.slice(0, end) === contactId;
  return (isUsable && kept.slice(end + 1)) || undefined;
};

export const setCookies = (contactId: string, link: string, now: number) => {
  passingSecrets.setItem(LINK, `${contactId};${link}`).catch(() => {});
  passingSecrets.setItem(EXPIRATION, `${weekAfter(now)}`).catch(() => {});
};
