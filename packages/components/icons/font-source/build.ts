/**
 * Generates the three icon fonts from the drawings:
 *
 *   npm i --no-save canvaskit-wasm@0.42 svg2ttf@6
 *   node --import tsx packages/components/icons/font-source/build.ts
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { glyphMap, type GlyphName } from '../glyphs';
import { drawings, type Drawing } from './drawings';
import { orientContours } from './orient';

// Types for the npm packages that draw the glyphs. The packages are only installed to build the fonts.
type Path = {
  makeStroked(options: object): Path;
  toSVGString(): string;
};
type CanvasKit = {
  Path: {
    MakeFromSVGString(path: string): Path | null;
    MakeFromOp(one: Path, other: Path, operation: unknown): Path;
  };
  PathOp: Record<'Union' | 'Difference', unknown>;
  StrokeCap: Record<'Round', unknown>;
  StrokeJoin: Record<'Round', unknown>;
};
type SvgPath = {
  scale(x: number, y: number): SvgPath;
  translate(x: number, y: number): SvgPath;
  round(digits: number): SvgPath;
  toString(): string;
};

const load = createRequire(process.env.TOOLS ? join(process.env.TOOLS, 'x.js') : __filename);
const svgPath = load('svgpath') as (path: string) => SvgPath;
const svg2ttf = load('svg2ttf') as (font: string, options: object) => { buffer: Uint8Array };

const weights = {
  'Light-300': { solid: false, body: 1.2, line: 1.2 },
  'Regular-400': { solid: false, body: 2, line: 2 },
  'Solid-900': { solid: true, body: 2, line: 3 },
};
type Weight = (typeof weights)[keyof typeof weights];

const outline = (kit: CanvasKit, drawing: Drawing, { solid, body, line }: Weight) => {
  const read = (path: string) => {
    const found = kit.Path.MakeFromSVGString(path);
    if (!found) throw new Error(`Invalid SVG path: ${path}`);
    return found;
  };
  const stroke = (path: string, width: number) =>
    read(path).makeStroked({
      width,
      cap: kit.StrokeCap.Round,
      join: kit.StrokeJoin.Round,
      precision: 4,
    });
  const { Union, Difference } = kit.PathOp;

  let shape = read('M0 0z');
  const add = (path: Path) => (shape = kit.Path.MakeFromOp(shape, path, Union));
  const cut = (path: Path) => (shape = kit.Path.MakeFromOp(shape, path, Difference));

  if (drawing.body) add(stroke(drawing.body, body));
  if (drawing.body && solid) add(read(drawing.body));
  if (drawing.detail) (solid ? cut : add)(stroke(drawing.detail, solid ? 1.9 : line));
  if (drawing.hole) (solid ? cut : add)(solid ? read(drawing.hole) : stroke(drawing.hole, line));
  if (drawing.line) add(stroke(drawing.line, line));
  if (drawing.fill) add(read(drawing.fill));
  if (drawing.over) {
    cut(stroke(drawing.over, line + 3));
    add(stroke(drawing.over, line));
  }
  return orientContours(shape.toSVGString());
};

// The drawings are 24 units high, and the font's glyphs are `em` units high. `descent` is the part of a glyph
// below the baseline.
const em = 1536;
const scale = em / 24;
const descent = em / 8;

const main = async () => {
  const kit = await (load('canvaskit-wasm') as () => Promise<CanvasKit>)();
  const folder = join(__dirname, '../fonts');
  mkdirSync(folder, { recursive: true });
  for (const [name, weight] of Object.entries(weights)) {
    const glyphs = Object.entries(glyphMap).map(([glyph, code]) => {
      const path = outline(kit, drawings[glyph as GlyphName], weight);
      const placed = svgPath(path)
        .scale(scale, -scale)
        .translate(0, em - descent)
        .round(1);
      return `<glyph glyph-name="${glyph}" unicode="&#${code};" d="${placed}"/>`;
    });
    const font =
      `<svg xmlns="http://www.w3.org/2000/svg"><defs><font id="Talkvane" horiz-adv-x="${em}">` +
      `<font-face font-family="Talkvane Icons" units-per-em="${em}" ascent="${em - descent}" descent="${-descent}"/>` +
      `<missing-glyph/>${glyphs.join('')}</font></defs></svg>`;
    const { buffer } = svg2ttf(font, {
      familyname: `Talkvane Icons ${name}`,
      fullname: `Talkvane Icons ${name}`,
      copyright: 'Drawn for Talkvane',
      description: 'Icons of the Talkvane app',
      url: '',
      ts: 0,
    });
    writeFileSync(join(folder, `Font-Awesome-5-Pro-${name}.ttf`), buffer);
  }
};

void main();
