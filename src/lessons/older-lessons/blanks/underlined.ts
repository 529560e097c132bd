import { elementsOf, textOf } from '@talkvane/components';

/** An underlined run of a slide's text; `id` is its place in it, which no other has. */
type Underlined = { id: number; text: string };

/** What a student reads and types: editors' line breaks and hard spaces are plain spaces. */
const plain = (text: string) => text.replace(/\s+/g, ' ').trim();

/** The underlined runs in the order of the text. Empty ones are slips of an editor. */
export const readUnderlined = (html = ''): Underlined[] =>
  elementsOf(html, 'u')
    .map((element) => ({ id: element.startIndex ?? 0, text: plain(textOf(element)) }))
    .filter(({ text }) => text);
