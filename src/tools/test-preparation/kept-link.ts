import { passingSecrets } from '@talkvane/platform';

const LINK = '__edusynch';
const EXPIRATION = 'edusynch_expiration';
const DAYS = 7;

/** A sign-on link of this student that may still be used. */
export const validateCookie = async (contactId: string, now: number) => {
  const kept = await passingSecrets.getItem(LINK);
  const expiration = await passingSecrets.getItem(EXPIRATION);
  if (!kept || !expiration) return undefined;
  // Links have semicolons of their own.
  const end = kept.indexOf(';');
  const isUsable = kept.slice(0, end) === contactId && now < Number(expiration);
  return (isUsable && kept.slice(end + 1)) || undefined;
};

/** Keeps a link until the same time of the day a week later. */
export const setCookies = (contactId: string, link: string, now: number) => {
  const expiration = new Date(now);
  expiration.setDate(expiration.getDate() + DAYS);
  passingSecrets.setItem(LINK, `${contactId};${link}`).catch(() => {});
  passingSecrets.setItem(EXPIRATION, `${expiration.getTime()}`).catch(() => {});
};
