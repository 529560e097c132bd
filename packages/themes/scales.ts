import { primaryFontFamily, secondaryFontFamily } from './fonts';

/** The steps between things. A page's gutter is `m`, its sections stand `xl` apart. */
export const space = { xs: 5, s: 10, m: 15, l: 20, xl: 30, xxl: 40 };

/** The widest that a page's content gets, its gutters included. Titles stand over the same column. */
export const PAGE_WIDTH = 720;
export const pageColumn = { width: '100%', maxWidth: PAGE_WIDTH, alignSelf: 'center' } as const;

export const corner = { chip: 6, field: 10, card: 20, sheet: 20, pill: 100 };

export const shadow = {
  card: { boxShadow: '0 2px 8px rgba(16, 23, 53, 0.08)' },
  /** The shadow of what lies above the page. */
  raised: { boxShadow: '0 12px 32px rgba(16, 23, 53, 0.18)' },
};

/** How long things move, in milliseconds. `useMoving` and `glide` leave it out for who wants none. */
export const motion = { press: 100, change: 200, enter: 300 };

const { bold } = secondaryFontFamily;
const { regular, italic } = primaryFontFamily;

export const textStyles = {
  display: { ...bold, fontSize: 32, lineHeight: 38 },
  title: { ...bold, fontSize: 24, lineHeight: 30 },
  section: { ...bold, fontSize: 20, lineHeight: 26 },
  row: { ...bold, fontSize: 16, lineHeight: 22 },
  body: { ...regular, fontSize: 16, lineHeight: 24 },
  small: { ...regular, fontSize: 14, lineHeight: 21 },
  caption: { ...regular, fontSize: 12, lineHeight: 18 },

  // Beside the scale, each for the one thing that it is named after.
  /** The level on its medal, and the word of praise below it. */
  medal: { ...bold, fontSize: 58, lineHeight: 66 },
  praise: { ...bold, fontSize: 35, lineHeight: 42 },
  /** A face in the place of a picture. */
  emoji: { ...regular, fontSize: 50, lineHeight: 64 },
  /** How it ended: with an activity that is done, or a lesson that can't be had. */
  outcome: { ...bold, fontSize: 30, lineHeight: 38 },
  /** A level or a score, which says most of its card. */
  figure: { ...bold, fontSize: 28, lineHeight: 34 },
  /** The number of a failure. */
  status: { ...bold, fontSize: 40, lineHeight: 48 },
  /** The few words in an empty place, and the one that is looked up. */
  headword: { ...bold, fontSize: 25, lineHeight: 32 },
  /** A name on the coloured head of a ticket or a window. */
  banner: { ...bold, fontSize: 22, lineHeight: 28 },
  /** The student's name over the profile. */
  person: { ...bold, fontSize: 21, lineHeight: 26 },
  /** What a row of cards or a ticket is called, smaller than the section that it lies in. */
  subtitle: { ...bold, fontSize: 18, lineHeight: 24 },
  /** Sentences with fields in them, which need high lines. */
  gaps: { ...regular, fontSize: 18, lineHeight: 32 },
  /** The one line of a card that should be read first. */
  lead: { ...regular, fontSize: 17, lineHeight: 24 },
  /** A line below a card's content. */
  aside: { ...regular, fontSize: 15, lineHeight: 22 },
  /** A word in a box or bubble of its own, like the unit of points. */
  label: { ...bold, fontSize: 13, lineHeight: 16 },
  /** A day at the end of a line. */
  date: { ...regular, fontSize: 13, lineHeight: 18 },
  /** How a word is used, and the small print above that says so. */
  example: { ...italic, fontSize: 13, lineHeight: 20 },
  fine: { ...regular, fontSize: 8, lineHeight: 12 },
  /** Capitals over what they are about. */
  overline: { ...primaryFontFamily.bold, fontSize: 11, lineHeight: 16 },
  /** The count on an icon, in a circle of 14. */
  badge: { ...bold, fontSize: 10, lineHeight: 14 },
};

/**
 * What is typed: phones place text of a set line height too low in a field, and iPhones zoom into
 * fields whose text is smaller.
 */
export const fieldText = { ...regular, fontSize: 16 };

/** For the few texts whose size follows the window or a caller's wish; all others take a step. */
export const textOfSize = (points: number) => ({ fontSize: points, lineHeight: points * 1.4 });
