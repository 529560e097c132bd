const ANCHOR = /<a\b[^>]*>.*?<\/a>/i;

/** Splits a text at its first HTML link, and drops the text of the link itself. */
export const splitAtLink = (text: string) => {
  const anchor = ANCHOR.exec(text);
  if (!anchor) return { before: text, hasLink: false, after: '' };
  const end = anchor.index + anchor[0].length;
  return { before: text.slice(0, anchor.index), hasLink: true, after: text.slice(end) };
};
