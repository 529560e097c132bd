const ANCHOR = /<a\b[^>]*>.*?<\/a>/i;

/** A text around its first HTML link; what the link itself said is left out. */
export const splitAtLink = (text: string) => {
  const anchor = ANCHOR.exec(text);
  if (!anchor) return { before: text, hasLink: false, after: '' };
  const end = anchor.index + anchor[0].length;
  return { before: text.slice(0, anchor.index), hasLink: true, after: text.slice(end) };
};
