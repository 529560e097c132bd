const latin =
  'U+0000-00FF,U+0131,U+0152-0153,U+02BB-02BC,U+02C6,U+02DA,U+02DC,U+2000-206F,U+20AC,U+2122,U+2191,U+2193,U+2212,U+2215,U+FEFF,U+FFFD';
const latinExtended =
  'U+0100-0130,U+0132-0151,U+0154-02BA,U+02BD-02C5,U+02C7-02CC,U+02CE-02D7,U+02DD-02FF,U+1E00-1E9F,U+1EF2-1EFF,U+20A0-20AB,U+20AD-20C0,U+2113';

const face = (name: string, style: string, range: string, file: string) =>
  `@font-face{font-family:${name};font-style:${style};font-weight:300 900;font-display:swap;` +
  `src:url("${file}") format("woff2");unicode-range:${range}}`;

// Splits the fonts into several files, because browsers only download those that the page's characters need.
const style = document.createElement('style');
style.textContent = [
  face(
    'Figtree',
    'normal',
    latin,
    require('@fontsource-variable/figtree/files/figtree-latin-wght-normal.woff2'),
  ),
  face(
    'Figtree',
    'normal',
    latinExtended,
    require('@fontsource-variable/figtree/files/figtree-latin-ext-wght-normal.woff2'),
  ),
  face(
    'Figtree',
    'italic',
    latin,
    require('@fontsource-variable/figtree/files/figtree-latin-wght-italic.woff2'),
  ),
  face(
    'Gabarito',
    'normal',
    latin,
    require('@fontsource-variable/gabarito/files/gabarito-latin-wght-normal.woff2'),
  ),
  face(
    'Gabarito',
    'normal',
    latinExtended,
    require('@fontsource-variable/gabarito/files/gabarito-latin-ext-wght-normal.woff2'),
  ),
].join('');
document.head.append(style);

// Reloads failed fonts when the device is back online, because browsers don't. Otherwise, icons would stay
// blank.
window.addEventListener('online', () => {
  if (![...document.fonts].some(({ status }) => status === 'error')) return;
  for (const faces of document.querySelectorAll('style')) {
    const css = faces.textContent;
    if (css.startsWith('@font-face')) {
      // Changes each URL, because browsers don't request a failed font URL again.
      faces.textContent = css.replace(/url\("([^"?]+)[^"]*"\)/g, `url("$1?${Date.now()}")`);
    }
  }
});
