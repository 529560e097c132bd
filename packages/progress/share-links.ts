import { SocialSharingType } from '@talkvane/shared-types';

export type ShareableLinks = Record<SocialSharingType, string>;

/** A text with a lone percent sign can't be decoded and is taken as it stands. */
const decode = (text: string) => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
};

/** Where each network lets students share a page. */
export const createShareableLinks = (tweetText: string, url?: string): ShareableLinks | null => {
  if (!url) return null;
  const text = decode(tweetText);
  return {
    [SocialSharingType.TWITTER]: `https://twitter.com/intent/tweet?text=${text}&via=Talkvane`,
    [SocialSharingType.LINKEDIN]: `https://www.linkedin.com/shareArticle?url=${encodeURIComponent(url)}&source=talkvane&mini=true`,
    [SocialSharingType.FACEBOOK]: `https://www.facebook.com/sharer/sharer.php?u=${url}`,
    [SocialSharingType.URL]: url,
    [SocialSharingType.WHATSAPP]: `https://wa.me/?text=${text}`,
  };
};
