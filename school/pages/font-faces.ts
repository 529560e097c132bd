import { readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { raw } from 'hono/html';

const facesOf = (name: string) => {
  const file = require.resolve(`@fontsource-variable/${name}/wght.css`);
  return readFileSync(file, 'utf8')
    .replaceAll(' Variable', '')
    .replace(/url\((.*?)\)/g, (_, path) => {
      const font = readFileSync(join(dirname(file), path), 'base64');
      return `url(data:font/woff2;base64,${font})`;
    });
};

/** The app's fonts as data URLs, because an SVG that is shown as an image can't load files. */
export const fontFaces = raw(`<style>${facesOf('figtree')}${facesOf('gabarito')}</style>`);
