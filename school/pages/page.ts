import { html, raw } from 'hono/html';
import { fontFaces } from './font-faces';

type Content = ReturnType<typeof html>;

/** A complete HTML document. `content` may begin with a style element. */
export const htmlPage = (title: string, content: Content, language = 'en') =>
  html`<!doctype html>
    <html lang="${language}">
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width, initial-scale=1" />
      <title>${title}</title>
      ${fontFaces} ${content}
    </html>`;

/** An icon of lines on a grid of 24 by 24, by default in the text's color. */
export const icon = (lines: string, color = 'currentColor') =>
  html`<svg
    viewBox="0 0 24 24"
    fill="none"
    stroke="${color}"
    stroke-width="2.5"
    stroke-linecap="round"
    stroke-linejoin="round"
    aria-hidden="true"
  >
    <path d="${lines}" />
  </svg>`;

/** Shared styles of the pages that open inside the app. */
export const pageStyle = raw(`
  body { margin: 0; font: 16px/24px Figtree, system-ui, sans-serif; color: #101735; background: #fff; }
  main { max-width: 690px; margin: auto; padding: 20px 15px 40px; }
  h1, h2 { font-family: Gabarito, system-ui, sans-serif; }
  h1 { font-size: 24px; line-height: 30px; margin: 0 0 10px; }
  h2 { font-size: 20px; line-height: 26px; margin: 30px 0 10px; }
  button { min-height: 44px; padding: 10px 20px; border: 0; border-radius: 100px; background: #0068e0; color: #fff; font: inherit; font-weight: 600; margin: 0 6px 6px 0; cursor: pointer; }
  button.quiet { background: #e5f1ff; color: #0055cb; }
  button:disabled { background: #dde2ea; color: #5b6475; cursor: default; }
  :focus-visible { outline: 3px solid #0068e0; outline-offset: 2px; }
`);
