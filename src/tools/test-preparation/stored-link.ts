import { shortLivedSecrets } from '@talkvane/platform';

const LINK = '__edusynch';
const EXPIRATION = 'edusynch_expiration';
const DAYS = 7;

/** The expiration time of a link that is stored at `now`. */
const weekAfter = (now: number) => {
  const end = new Date(now);
  return end.setDate(end.getDate() + DAYS);
};

/** The student's stored sign-on link, if it hasn't expired. */
export const validateCookie = async (contactId: string, now: number) => {
  const stored = await shortLivedSecrets.getItem(LINK);
  const expiration = await shortLivedSecrets.getItem(EXPIRATION);
  if (!stored || !expiration) return undefined;
  // The stored text is the student's id, a semicolon and the link. The link can contain more semicolons.
  const end = stored.indexOf(';');
  // Also rejects a link that expires in more than a week. The device's clock was wrong when it was stored.
  const isFresh = now < Number(expiration) && Number(expiration) <= weekAfter(now);
  const isUsable = isFresh && stored.slice(0, end) === contactId;
  return (isUsable && stored.slice(end + 1)) || undefined;
};

export const setCookies = (contactId: string, link: string, now: number) => {
  shortLivedSecrets.setItem(LINK, `${contactId};${link}`).catch(() => {});
  shortLivedSecrets.setItem(EXPIRATION, `${weekAfter(now)}`).catch(() => {});
};
