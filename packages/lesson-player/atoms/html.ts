import { isWebPlatform } from '@talkvane/themes';
import {
  NodeHtmlMarkdown,
  type TranslatorConfig,
  type TranslatorConfigFactory,
} from 'node-html-markdown';

/**
 * Stands on both sides of each mark: markdown takes no mark that touches a sign on one side and a
 * letter on the other, as in "I**'m**". The parser of `Markdown` leaves it out of what is shown.
 */
export const JOINER = '\u2060';

/** Marks each line from its first letter to its last, behind the sign of a list or heading. */
const between = (signs: string): TranslatorConfig => {
  const mark = JOINER + signs + JOINER;
  return {
    spaceIfRepeatingChar: false,
    postprocess: ({ content }) =>
      content
        .replaceAll(mark, '')
        .replace(
          /(^ *(?:[*>]|#+|\d+\.) )?(\S(?:.*\S)?)/gm,
          (_, sign = '', text) => sign + mark + text + mark,
        ),
  };
};

const marks = {
  u: between('++'),
  'strong,b': between('**'),
  'em,i': between('*'),
  'del,s,strike': between('~~'),
};

/** Numbers from where the list says; what follows a list is no part of its last item. */
const list: TranslatorConfigFactory = ({ node, parent, nodeMetadata }) => {
  const start = Number(node.getAttribute('start')) || 1;
  const own = nodeMetadata.get(node);
  if (own) own.listItemNumber = start - 1;
  const isInner = !!parent && !!nodeMetadata.get(parent)?.listKind;
  return { surroundingNewlines: isInner && start === 1 ? 1 : 2 };
};

/** One converter for the whole run. */
const converter = new NodeHtmlMarkdown(
  {
    // Builds for browsers leave the converter's own parser out, see scripts/dom-nodes.js.
    preferNativeParser: isWebPlatform,
    // An inner list begins below the text of its item, which may stand behind "10. ".
    indent: '    ',
  },
  { ...marks, 'ol,ul': list },
);
// Inside these the converter has rules of its own. A row of a markdown table is one line.
for (const rules of [converter.tableCellTranslators, converter.aTagTranslators]) {
  Object.entries(marks).forEach(([names, mark]) => rules.set(names, mark));
}
converter.tableCellTranslators.set('br', { content: '\n', recurse: false });
converter.tableCellTranslators.set('p,div,li', { surroundingNewlines: 1 });

/** The converter drops a line's end between two marked words, and so the blank that it stands for. */
const LINE_ENDS = /(<\/(?:a|b|del|em|i|s|span|strike|strong|u)>)\s+/gi;

/** The markdown of an HTML text, or the text itself when it can't be read. */
export const htmlToMarkdown = (html: string) => {
  try {
    return converter.translate(html.replace(LINE_ENDS, '$1 '));
  } catch {
    return html;
  }
};
