import type { GlyphName } from '../glyphs';

/**
 * The SVG paths of an icon, on a grid of 24 by 24. All three fonts are generated from them:
 * - `body`: a closed shape. The solid font fills it, and the others only show its outline.
 * - `detail`: a line on the body. The solid font cuts it out of the body.
 * - `hole`: a closed shape on the body. The solid font cuts out its whole area.
 * - `line`: a line outside the body.
 * - `over`: a line that crosses other shapes, with a gap around it.
 * - `fill`: a closed shape that all fonts fill.
 */
export type Drawing = Partial<
  Record<'body' | 'detail' | 'hole' | 'line' | 'over' | 'fill', string>
>;

const circle = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`;

const box = (x: number, y: number, width: number, height: number, r: number) =>
  `M${x + r} ${y}h${width - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${height - 2 * r}` +
  `a${r} ${r} 0 0 1 ${-r} ${r}h${2 * r - width}a${r} ${r} 0 0 1 ${-r} ${-r}v${2 * r - height}` +
  `a${r} ${r} 0 0 1 ${r} ${-r}z`;

/**
 * Returns the outline of a star or a cog. The distance of its corners from the center alternates between
 * `radii`.
 */
const ring = (x: number, y: number, radii: number[], turns: number, shift = -90) => {
  const count = turns * radii.length;
  return (
    Array.from({ length: count }, (_, index) => {
      const angle = ((shift + (360 * index) / count) * Math.PI) / 180;
      const r = radii[index % radii.length];
      const at = [x + r * Math.cos(angle), y + r * Math.sin(angle)];
      return `${index ? 'L' : 'M'}${at.map((n) => n.toFixed(2)).join(' ')}`;
    }).join('') + 'z'
  );
};

const dot = (x: number, y: number) => `M${x} ${y}v.01`;
const disc = circle(12, 12, 9.6);
const tick = 'M7.6 12.4l3.1 3.1 5.8-6.4';

const handset =
  'M7.5 3.1l2 4.5a1.4 1.4 0 0 1-.4 1.6L7.5 10.6a13.2 13.2 0 0 0 5.9 5.9l1.4-1.6a1.4 1.4 0 0 1 1.6-.4' +
  'l4.5 2a1.4 1.4 0 0 1 .8 1.6l-.7 2.7a1.4 1.4 0 0 1-1.3 1C10 21.8 2.2 14 2.2 4.3a1.4 1.4 0 0 1 1-1.3' +
  'l2.7-.7a1.4 1.4 0 0 1 1.6.8z';
const handsetMirrored =
  'M16.5 3.1l-2 4.5a1.4 1.4 0 0 0 .4 1.6l1.6 1.4a13.2 13.2 0 0 1-5.9 5.9l-1.4-1.6a1.4 1.4 0 0 0-1.6-.4' +
  'l-4.5 2a1.4 1.4 0 0 0-.8 1.6l.7 2.7a1.4 1.4 0 0 0 1.3 1C14 21.8 21.8 14 21.8 4.3a1.4 1.4 0 0 0-1-1.3' +
  'l-2.7-.7a1.4 1.4 0 0 0-1.6.8z';
const eye = 'M2 12c2-4.4 5.7-6.8 10-6.8s8 2.4 10 6.8c-2 4.4-5.7 6.8-10 6.8S4 16.4 2 12z';
const turn = 'M20.3 13.2a8.5 8.5 0 1 1-2.6-7.3l3 2.9';

const speechBubble =
  'M12 2.8c5.6 0 10 3.6 10 8.2s-4.4 8.2-10 8.2c-1.4 0-2.7-.2-3.9-.6L3 21.2l1.2-4.6C2.8 15 2 13.1 2 11c0-4.6 4.4-8.2 10-8.2z';

const speaker: Drawing = {
  body: 'M2.4 9.3h3.4L11 4.7a.6.6 0 0 1 1 .5v13.6a.6.6 0 0 1-1 .5l-5.2-4.6H2.4a.6.6 0 0 1-.6-.6V9.9a.6.6 0 0 1 .6-.6z',
  line: 'M15.4 8.9a4.4 4.4 0 0 1 0 6.2M18.4 5.9a8.6 8.6 0 0 1 0 12.2',
};
const plane: Drawing = {
  body: 'M21.6 2.6L2.4 10.8l6 3.2L21.6 2.6zM21.6 2.6L8.4 14v7.2l3.6-4.6 5 2.8z',
};
const table: Drawing = {
  body: box(2.4, 3.4, 19.2, 17.2, 2.4),
  detail: `${dot(6.6, 8)}${dot(6.6, 12)}${dot(6.6, 16)}M10.4 8h7M10.4 12h7M10.4 16h7`,
};

export const drawings: Record<GlyphName, Drawing> = {
  turtle: {
    body: 'M2.6 15.6C2.6 10.8 6 7 10 7s7.4 3.8 7.4 8.6zM17.4 15.6h1.2c2 0 3.6-1.4 3.6-3.4 0-1.6-1-2.6-2.3-2.6-1.5 0-2.5 1-3.2 2.2z',
    detail: 'M6.4 11.6h7.2M10 7.4v4.2',
    line: 'M5.4 16v2.8M14.6 16v2.8',
  },
  play: {
    body: 'M6.5 4.3v15.4a1.2 1.2 0 0 0 1.8 1l13-7.7a1.2 1.2 0 0 0 0-2l-13-7.7a1.2 1.2 0 0 0-1.8 1z',
  },
  pause: { body: box(5, 3.5, 4.4, 17, 1.2) + box(14.6, 3.5, 4.4, 17, 1.2) },
  stop: { body: box(4, 4, 16, 16, 2) },
  arrowUp: { line: 'M12 21V3.6M4.6 11L12 3.4l7.4 7.6' },
  arrowLeft: { line: 'M21 12H3.6M11 4.6L3.4 12l7.6 7.4' },
  arrowRight: { line: 'M3 12h17.4M13 4.6l7.6 7.4-7.6 7.4' },
  longArrowRight: { line: 'M1.8 12h20.2M17 7l5.2 5-5.2 5' },
  arrowAltRight: {
    body: 'M3.4 8.6h8.4V5a1 1 0 0 1 1.7-.7l7.4 7a1 1 0 0 1 0 1.4l-7.4 7a1 1 0 0 1-1.7-.7v-3.6H3.4a1 1 0 0 1-1-1V9.6a1 1 0 0 1 1-1z',
  },
  check: { line: 'M3 12.8l5.8 5.8L21 6' },
  checkCircle: { body: disc, detail: tick },
  checkSquare: { body: box(3, 3, 18, 18, 3), detail: tick },
  square: { body: box(3, 3, 18, 18, 3) },
  circle: { body: disc },
  home: {
    body: 'M5 10.4V20a1 1 0 0 0 1 1h12a1 1 0 0 0 1-1v-9.6L12 4.2z',
    line: 'M1.9 12.6L12 3.3l10.1 9.3',
    detail: 'M12 13.8v3.4',
  },
  toolbox: {
    body: box(2.2, 8.2, 19.6, 12, 2),
    detail: 'M2.2 13.6h19.6M7.6 11.9v3.4M16.4 11.9v3.4',
    line: 'M8 8.2V5.7A1.7 1.7 0 0 1 9.7 4h4.6A1.7 1.7 0 0 1 16 5.7v2.5',
  },
  tools: {
    body:
      'M18.9 2.8l-2.8 2.9.5 1.7 1.7.5 2.9-2.8a4.8 4.8 0 0 1-6.5 6.3L6.4 20.3a1.8 1.8 0 0 1-2.7-2.7l8.9-8.3a4.8 4.8 0 0 1 6.3-6.5z' +
      'M13.8 16.2l2.4-2.4 4.6 4.6a1.7 1.7 0 0 1-2.4 2.4z',
    line: 'M9.6 9.6L5.4 5.4M3.2 4.7l1.5-1.5 2 1.1-2.4 2.4z',
  },
  lock: {
    body: box(4, 10.4, 16, 11.2, 2.2),
    line: 'M7.3 10.4V7.2a4.7 4.7 0 0 1 9.4 0v3.2',
    detail: 'M12 14.6v2.8',
  },
  exchange: { line: 'M2.8 8h18.2M17 3.9L21.2 8 17 12.1M21.2 16H3M7 11.9L2.8 16 7 20.1' },
  chevronRight: { line: 'M8 3l8.8 9L8 21' },
  chevronLeft: { line: 'M16 3l-8.8 9 8.8 9' },
  chevronDown: { line: 'M3 8l9 8.8L21 8' },
  chevronUp: { line: 'M3 16l9-8.8 9 8.8' },
  cog: { body: ring(12, 12, [10, 10, 7.6, 7.6], 8, -98), hole: circle(12, 12, 3.1) },
  search: { line: `${circle(10.3, 10.3, 7.3)}M15.7 15.7l5.8 5.8` },
  volume: speaker,
  exclamationTriangle: {
    body: 'M13.3 3.7l8.5 14.9a1.5 1.5 0 0 1-1.3 2.3h-17a1.5 1.5 0 0 1-1.3-2.3L10.7 3.7a1.5 1.5 0 0 1 2.6 0z',
    detail: `M12 9v5${dot(12, 17.3)}`,
  },
  exclamationCircle: { body: disc, detail: `M12 7v5.8${dot(12, 16.6)}` },
  infoCircle: { body: disc, detail: `M12 11.4v5.4${dot(12, 7.4)}` },
  times: { line: 'M4.5 4.5l15 15M19.5 4.5l-15 15' },
  plus: { line: 'M12 3.5v17M3.5 12h17' },
  minus: { line: 'M3.5 12h17' },
  microphone: {
    body: box(8.3, 2, 7.4, 12.6, 3.7),
    line: 'M4.8 11.2a7.2 7.2 0 0 0 14.4 0M12 18.4v3.4M8.4 21.8h7.2',
  },
  question: { line: `M7 7.6a5 5 0 1 1 7.6 4.3c-1.7 1-2.6 2-2.6 3.9${dot(12, 20.6)}` },
  phone: { body: handsetMirrored },
  phoneAlt: { body: handset },
  user: {
    body: `${circle(12, 7.2, 4.8)}M3.2 21.4c0-4.2 3.4-6.6 8.8-6.6s8.8 2.4 8.8 6.6z`,
  },
  triangle: { body: 'M12.9 3.6l9 16a1 1 0 0 1-.9 1.5H3a1 1 0 0 1-.9-1.5l9-16a1 1 0 0 1 1.8 0z' },
  thumbsUp: {
    body: 'M2.4 10.6h5.2l3.3-7.2c.3-.7.7-1 1.2-1 1.4 0 2.3 1.2 2.1 2.7l-.6 4h5.5a2.3 2.3 0 0 1 2.3 2.8l-1.5 7a2.3 2.3 0 0 1-2.3 1.9H2.4z',
    detail: 'M7.6 10.6v10.2',
  },
  thumbsDown: {
    body: 'M2.4 13.4h5.2l3.3 7.2c.3.7.7 1 1.2 1 1.4 0 2.3-1.2 2.1-2.7l-.6-4h5.5a2.3 2.3 0 0 0 2.3-2.8l-1.5-7a2.3 2.3 0 0 0-2.3-1.9H2.4z',
    detail: 'M7.6 13.4V3.2',
  },
  fileAlt: {
    body: 'M6 2.2h8.2L20 8v12.6a1.2 1.2 0 0 1-1.2 1.2H6a1.2 1.2 0 0 1-1.2-1.2V3.4A1.2 1.2 0 0 1 6 2.2z',
    detail: 'M13.8 2.4v5.9h6M8.6 12.8h7M8.6 17h7',
  },
  bell: {
    body: 'M12 3.2a6.6 6.6 0 0 1 6.6 6.6c0 3.7.9 5.5 2.3 7.1H3.1c1.4-1.6 2.3-3.4 2.3-7.1A6.6 6.6 0 0 1 12 3.2z',
    line: 'M9.4 20.4a2.8 2.8 0 0 0 5.2 0M12 3.2V2',
  },
  chartLine: {
    line: 'M2.8 3.4v15.2a2 2 0 0 0 2 2h16.6M7.2 15l4.2-4.8 3.6 3.2L20.6 7M16.4 6.6h4.4V11',
  },
  chartBar: { line: 'M2.8 3.4v15.2a2 2 0 0 0 2 2h16.6M8 16.4v-4.2M13 16.4v-9M18 16.4v-6.2' },
  analytics: { line: 'M3.4 21v-4.2M9.1 21v-7.4M14.9 21v-4.8M20.6 21v-9M3 10.4l6-5.6 5.6 4L21 3.2' },
  trashAlt: {
    body: 'M4.8 6.6l.9 13.3a1.8 1.8 0 0 0 1.8 1.7h9a1.8 1.8 0 0 0 1.8-1.7l.9-13.3z',
    detail: 'M9.7 10.8v6.6M14.3 10.8v6.6',
    line: 'M2.8 6.4h18.4M8.8 6.2l.8-2.6a1.2 1.2 0 0 1 1.1-.9h2.6a1.2 1.2 0 0 1 1.1.9l.8 2.6',
  },
  list: table,
  bars: { line: 'M3 5.5h18M3 12h18M3 18.5h18' },
  ellipsisV: { fill: [4.2, 12, 19.8].map((y) => circle(12, y, 2.1)).join('') },
  plane: {
    body: 'M22 12c0 1.1-1.3 2-3 2h-4l-4.6 7.2H7.8L9.9 14H6l-1.7 2.3H2l1.2-4.3L2 7.7h2.3L6 10h3.9L7.8 2.8h2.6L15 10h4c1.7 0 3 .9 3 2z',
  },
  chalkboardTeacher: {
    body: `${circle(6.4, 10.6, 2.8)}M1.8 21c0-3 1.9-4.8 4.6-4.8S11 18 11 21z`,
    line: 'M6.4 4.6V4a1.2 1.2 0 0 1 1.2-1.2h13A1.2 1.2 0 0 1 21.8 4v11.4a1.2 1.2 0 0 1-1.2 1.2h-6.8M13.2 8h4.4M13.2 11.8h4.4',
  },
  externalLink: {
    line: 'M14 2.8h7.2V10M21 3L11 13M18.4 14.4v5a1.8 1.8 0 0 1-1.8 1.8h-12a1.8 1.8 0 0 1-1.8-1.8v-12a1.8 1.8 0 0 1 1.8-1.8h5',
  },
  camera: {
    body: 'M3.6 6.8h3.8l1.4-2.3a1.2 1.2 0 0 1 1-.6h4.4a1.2 1.2 0 0 1 1 .6l1.4 2.3h3.8A1.6 1.6 0 0 1 22 8.4v10.2a1.6 1.6 0 0 1-1.6 1.6H3.6A1.6 1.6 0 0 1 2 18.6V8.4a1.6 1.6 0 0 1 1.6-1.6z',
    detail: circle(12, 13.2, 3.7),
  },
  glasses: {
    body: circle(6.2, 15.2, 4) + circle(17.8, 15.2, 4),
    line: 'M10.2 14.6a2.2 2.2 0 0 1 3.6 0M2.2 14.8L4.6 6.6a2.2 2.2 0 0 1 2.6-1.6M21.8 14.8l-2.4-8.2a2.2 2.2 0 0 0-2.6-1.6',
  },
  language: {
    line: 'M2 5.6h11.2M7.6 3v2.6M11.2 5.6C10.2 9.8 7 13 2.8 14.6M4.6 8.8c1.4 2.6 3.6 4.4 6 5.4M11 21.6l5.4-11.8 5.4 11.8M12.8 17.8h7.2',
  },
  pen: {
    body: 'M3 21l1.2-5.2L16 4a2.4 2.4 0 0 1 3.4 0l.6.6a2.4 2.4 0 0 1 0 3.4L8.2 19.8z',
    detail: 'M13.6 6.4l4 4',
  },
  medal: {
    body: `${circle(12, 15.2, 6.4)}`,
    hole: ring(12, 15.3, [2.9, 1.3], 5),
    line: 'M8.8 9.4L5 2.4h4.6l2.4 4.4 2.4-4.4H19l-3.8 7',
  },
  robot: {
    body: box(4.2, 7.8, 15.6, 13, 3),
    detail: 'M9 12.2v1.2M15 12.2v1.2M9 17.2h6',
    line: `M12 7.8V4.6${dot(12, 3)}M1.6 12.6v4M22.4 12.6v4`,
  },
  calendar: {
    body: box(2.8, 4.4, 18.4, 17, 2.2),
    detail: 'M2.8 9.8h18.4',
    line: 'M7.6 2.4v4M16.4 2.4v4',
  },
  clock: { body: disc, detail: 'M12 6.4V12l3.8 2.4' },
  caretDown: {
    fill: 'M5.2 8.2h13.6a.8.8 0 0 1 .6 1.4l-6.7 7.2a1 1 0 0 1-1.4 0L4.6 9.6a.8.8 0 0 1 .6-1.4z',
  },
  caretUp: {
    fill: 'M5.2 15.8h13.6a.8.8 0 0 0 .6-1.4l-6.7-7.2a1 1 0 0 0-1.4 0l-6.7 7.2a.8.8 0 0 0 .6 1.4z',
  },
  caretLeft: {
    fill: 'M15.8 5.2v13.6a.8.8 0 0 1-1.4.6l-7.2-6.7a1 1 0 0 1 0-1.4l7.2-6.7a.8.8 0 0 1 1.4.6z',
  },
  caretRight: {
    fill: 'M8.2 5.2v13.6a.8.8 0 0 0 1.4.6l7.2-6.7a1 1 0 0 0 0-1.4l-7.2-6.7a.8.8 0 0 0-1.4.6z',
  },
  download: {
    line: 'M12 2.8v12.4M6.6 10l5.4 5.4 5.4-5.4M2.8 16v3.4a1.8 1.8 0 0 0 1.8 1.8h14.8a1.8 1.8 0 0 0 1.8-1.8V16',
  },
  eye: { body: eye, detail: circle(12, 12, 3.3) },
  eyeSlash: { body: eye, detail: circle(12, 12, 3.3), over: 'M3.4 3.8l17.2 16.4' },
  lightbulb: {
    body: 'M12 2.2a7 7 0 0 1 4.2 12.6c-.9.7-1.2 1.3-1.2 2.4H9c0-1.1-.3-1.7-1.2-2.4A7 7 0 0 1 12 2.2z',
    line: 'M9.6 21.4h4.8',
  },
  paperPlane: plane,
  telegramPlane: plane,
  redo: { line: `${turn}M20.9 3.2v5.8h-5.8` },
  undo: { line: 'M3.7 13.2a8.5 8.5 0 1 0 2.6-7.3l-3 2.9M3.1 3.2v5.8h5.8' },
  shareAlt: {
    body: circle(5.6, 12, 3) + circle(17.8, 5.2, 3) + circle(17.8, 18.8, 3),
    line: 'M8.3 10.5l6.8-3.8M8.3 13.5l6.8 3.8',
  },
  sms: { body: speechBubble, detail: dot(7.6, 11) + dot(12, 11) + dot(16.4, 11) },
  star: { body: ring(12, 12.9, [10.4, 4.9], 5) },
  addressCard: {
    body: `${box(1.8, 4, 20.4, 16, 2.2)}`,
    detail: `${circle(7.8, 9.8, 1.8)}M4.8 16c0-1.8 1.2-2.8 3-2.8s3 1 3 2.8M14.4 9.6h4.4M14.4 14h4.4`,
  },
  angleDown: { line: 'M5.6 9.2l6.4 6 6.4-6' },
  angleUp: { line: 'M5.6 14.8l6.4-6 6.4 6' },
  calendarDay: {
    body: box(2.8, 4.4, 18.4, 17, 2.2),
    detail: 'M2.8 9.8h18.4M7.2 13.6h3.4v3.4H7.2z',
    line: 'M7.6 2.4v4M16.4 2.4v4',
  },
  commentDollar: {
    body: speechBubble,
    detail:
      'M14.6 8.4c-.5-.7-1.4-1.1-2.6-1.1-1.5 0-2.6.7-2.6 1.8 0 2.6 5.4 1.2 5.4 3.9 0 1.1-1.2 1.9-2.8 1.9-1.3 0-2.3-.5-2.8-1.2M12 5.8v10.4',
  },
  handPointRight: {
    body: 'M2 9h4.2l4-3.6c1.3-1 2.8.6 1.9 1.9L11 9h9.6a1.9 1.9 0 0 1 0 3.8h-5.2a1.8 1.8 0 0 1-.4 3.4 1.8 1.8 0 0 1-1.4 2.9c0 1.2-.9 1.9-2 1.9H9.4c-1.6 0-2.6-.8-3.6-1.6H2z',
    detail: 'M6 9.2v10M11.8 12.8h3.4M11.6 16.3h3',
  },
  listAlt: table,
  magic: {
    body: 'M2.6 19.4L14.8 7.2l2 2L4.6 21.4z',
    line: 'M18 2.2v3.6M16.2 4h3.6M8.6 2.6v3M7.1 4.1h3M20 13v3M18.5 14.5h3',
  },
  smileWink: {
    body: disc,
    detail: `${dot(8.6, 9.6)}M13.6 9.8c.9-.8 2.3-.8 3.2 0M7.8 14.2c1 1.6 2.5 2.5 4.2 2.5s3.2-.9 4.2-2.5`,
  },
  volumeUp: speaker,
};
