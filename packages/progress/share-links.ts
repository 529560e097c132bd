import { SocialSharingType } from '@talkvane/shared-types';

export type ShareableLinks = Record<SocialSharingType, string>;

/** Returns the text unchanged if it can't be decoded, for example because of a lone percent sign. */
const decode = (text: string) => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
};

/** URLs that open each social network's dialog for sharing the page. */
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
