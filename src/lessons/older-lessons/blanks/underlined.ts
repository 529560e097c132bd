import { elementsOf, textOf } from '@talkvane/components';

/** An underlined part of a slide's text. `id` is its start position, which is unique. */
type Underlined = { id: number; text: string };

/** Replaces line breaks and non-breaking spaces with normal spaces, because students type those. */
const plain = (text: string) => text.replace(/\s+/g, ' ').trim();

/** The underlined parts in the order of the text. Skips empty ones, which are editing mistakes. */
export const readUnderlined = (html = ''): Underlined[] =>
  elementsOf(html, 'u')
    .map((element) => ({ id: element.startIndex ?? 0, text: plain(textOf(element)) }))
    .filter(({ text }) => text);
