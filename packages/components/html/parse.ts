import { DomUtils, parseDocument } from 'htmlparser2';

export type HtmlNode = ReturnType<typeof parseDocument>['children'][number];
export type HtmlElement = Extract<HtmlNode, { attribs: unknown }>;

export const isElement = (node: HtmlNode): node is HtmlElement => 'attribs' in node;

/** An element's `startIndex` tells it from all others of the same text, at every reading of it. */
export const parseHtml = (html: string) => parseDocument(html, { withStartIndices: true }).children;

/** What a reader sees of an element: its words, with character references as characters. */
export const textOf = (element: HtmlElement) => DomUtils.textContent(element);

/** What a reader sees of a whole text. */
export const plainText = (html: string) => DomUtils.textContent(parseHtml(html));

/** The elements of a name in the order of the text, but none that stands in another of them. */
export const elementsOf = (html: string, name: string) =>
  DomUtils.removeSubsets(DomUtils.getElementsByTagName(name, parseHtml(html))) as HtmlElement[];

/** Elements whose inside is for browsers, not for readers. */
const unseen = new Set(
  'script style head title template noscript iframe object embed svg math audio video canvas'.split(
    ' ',
  ),
);

const blocks = new Set(
  `address article aside blockquote body center dd div dl dt figcaption figure footer form h1 h2 h3 h4
   h5 h6 header hr html li main nav ol p pre section table ul img`.split(/\s+/),
);

export const isDrawn = (node: HtmlNode) =>
  node.type === 'text' || (isElement(node) && !unseen.has(node.name));

/** Whether a node has lines of its own; one inside another that usually stands in a line counts. */
export const isBlock = (node: HtmlNode): boolean =>
  isElement(node) && (blocks.has(node.name) || node.children.some(isBlock));

const COLOR = /(?:^|;)\s*color\s*:\s*(#[\da-f]{3,8}|[a-z]+|rgba?\([\d.,%\s]+\))\s*(?:;|$)/i;

/** The one thing that editors set by hand and that phones understand as well. */
export const colorOf = ({ attribs }: HtmlElement) => COLOR.exec(attribs.style ?? '')?.[1];

const WEB_PAGE = /^https?:\/\//i;
export const webPage = (address = '') =>
  WEB_PAGE.test(address.trim()) ? address.trim() : undefined;

/** What a link may open. */
export const linkAddress = (address = '') =>
  /^mailto:/i.test(address) ? address : webPage(address);
