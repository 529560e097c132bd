import { isWebPlatform } from '@talkvane/themes';
import { NodeHtmlMarkdown } from 'node-html-markdown';

/** One converter for the whole run; what is underlined comes to stand between "++". */
const converter = new NodeHtmlMarkdown(
  // Builds for browsers leave the converter's own parser out, see scripts/dom-nodes.js.
  { emDelimiter: '*', preferNativeParser: isWebPlatform },
  { u: { prefix: '++', postfix: '++' } },
);

/** The markdown of an HTML text, or the text itself when it can't be read. */
export const htmlToMarkdown = (html: string) => {
  try {
    return converter.translate(html);
  } catch {
    return html;
  }
};
