import { DomUtils, parseDocument } from 'htmlparser2';

export type HtmlNode = ReturnType<typeof parseDocument>['children'][number];
export type HtmlElement = Extract<HtmlNode, { attribs: unknown }>;

export const isElement = (node: HtmlNode): node is HtmlElement => 'attribs' in node;

/**
 * Parses HTML. An element's `startIndex` can serve as its id, because parsing the same text again doesn't
 * change it.
 */
export const parseHtml = (html: string) => parseDocument(html, { withStartIndices: true }).children;

/** Returns the plain text of an element, with "&" instead of "&amp;". */
export const textOf = (element: HtmlElement) => DomUtils.textContent(element);

export const plainText = (html: string) => DomUtils.textContent(parseHtml(html));

/** Returns all elements with the given tag name, except those inside another one of them. */
export const elementsOf = (html: string, name: string) =>
  DomUtils.removeSubsets(DomUtils.getElementsByTagName(name, parseHtml(html))) as HtmlElement[];

/** Elements whose content isn't meant to be read as text. */
const hiddenElements = new Set(
  'script style head title template noscript iframe object embed svg math audio video canvas'.split(
    ' ',
  ),
);

const blockElements = new Set(
  `address article aside blockquote body center dd div dl dt figcaption figure footer form h1 h2 h3 h4
   h5 h6 header hr html li main nav ol p pre section table ul img`.split(/\s+/),
);

export const isRendered = (node: HtmlNode) =>
  node.type === 'text' || (isElement(node) && !hiddenElements.has(node.name));

/** Whether a node starts a new line, because it is a block element or contains one. */
export const isBlock = (node: HtmlNode): boolean =>
  isElement(node) && (blockElements.has(node.name) || node.children.some(isBlock));

const COLOR = /(?:^|;)\s*color\s*:\s*(#[\da-f]{3,8}|[a-z]+|rgba?\([\d.,%\s]+\))\s*(?:;|$)/i;

/** Returns the color from an element's `style`. All other inline styles are ignored. */
export const colorOf = ({ attribs }: HtmlElement) => COLOR.exec(attribs.style ?? '')?.[1];

const WEB_PAGE = /^https?:\/\//i;
export const asWebUrl = (url = '') => (WEB_PAGE.test(url.trim()) ? url.trim() : undefined);

/** Returns the URL only if it opens a web page or an email. Other URLs could be unsafe. */
export const asLinkUrl = (url = '') => (/^mailto:/i.test(url) ? url : asWebUrl(url));
