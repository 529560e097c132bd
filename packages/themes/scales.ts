import { primaryFontFamily, secondaryFontFamily } from './fonts';

/** The spacing scale. `m` is the horizontal padding of a page, and `xl` the space between its sections. */
export const space = { xs: 5, s: 10, m: 15, l: 20, xl: 30, xxl: 40 };

/** The maximum width of a page's title and content, including the padding. */
export const PAGE_WIDTH = 720;
export const pageColumn = { width: '100%', maxWidth: PAGE_WIDTH, alignSelf: 'center' } as const;

export const radii = { chip: 6, field: 10, card: 20, sheet: 20, pill: 100 };

export const shadow = {
  card: { boxShadow: '0 2px 8px rgba(16, 23, 53, 0.08)' },
  /** The shadow of elements in front of the page, such as dialogs and menus. */
  raised: { boxShadow: '0 12px 32px rgba(16, 23, 53, 0.18)' },
};

/**
 * The durations of animations in milliseconds. `useAnimatedTo` and `animateTo` skip them with reduced motion.
 */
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

  // Each text style below has only one purpose. For all other texts, use the styles above.
  /** For the number on a level's medal. */
  medal: { ...bold, fontSize: 58, lineHeight: 66 },
  /** For the text below a level's medal, which congratulates the student. */
  praise: { ...bold, fontSize: 35, lineHeight: 42 },
  /** The text style of an emoji that replaces an image. */
  emoji: { ...regular, fontSize: 50, lineHeight: 64 },
  /** For the heading of a completed activity, or of a lesson that failed to load. */
  outcome: { ...bold, fontSize: 30, lineHeight: 38 },
  /** For a level or a score that is the main content of a card. */
  figure: { ...bold, fontSize: 28, lineHeight: 34 },
  /** For the error number, such as 404, that the dictionary shows after a failed request. */
  status: { ...bold, fontSize: 40, lineHeight: 48 },
  /** For the short text of an empty view, and for the word that was looked up in the dictionary. */
  headword: { ...bold, fontSize: 25, lineHeight: 32 },
  /** For a title on a colored header, such as a dialog's. */
  banner: { ...bold, fontSize: 22, lineHeight: 28 },
  /** For the student's name above the profile. */
  person: { ...bold, fontSize: 21, lineHeight: 26 },
  /** For the title of a card or of a row of cards. Smaller than the title of a section. */
  subtitle: { ...bold, fontSize: 18, lineHeight: 24 },
  /** For sentences with text fields in them, which need a large line height. */
  gaps: { ...regular, fontSize: 18, lineHeight: 32 },
  /** For the most important line of a card. */
  lead: { ...regular, fontSize: 17, lineHeight: 24 },
  /** For secondary texts on a card, such as a description or a link. */
  aside: { ...regular, fontSize: 15, lineHeight: 22 },
  /** For short bold texts, such as the unit next to a number of points. */
  label: { ...bold, fontSize: 13, lineHeight: 16 },
  /** For a date on the right side of a row. */
  date: { ...regular, fontSize: 13, lineHeight: 18 },
  /** For the dictionary's example sentences. */
  example: { ...italic, fontSize: 13, lineHeight: 20 },
  /** For the tiny label above the dictionary's example sentences. */
  fine: { ...regular, fontSize: 8, lineHeight: 12 },
  /** For a small uppercase label above a text. */
  overline: { ...primaryFontFamily.bold, fontSize: 11, lineHeight: 16 },
  /** For the count on an icon, in a circle with a diameter of 14. */
  badge: { ...bold, fontSize: 10, lineHeight: 14 },
};

/**
 * For text fields. Has no line height, because phones would place the text too low. Browsers on iPhones zoom
 * in on fields with a smaller font size.
 */
export const fieldText = { ...regular, fontSize: 16 };

/** For the few texts whose size depends on the window or on a prop. All others use `textStyles`. */
export const textOfSize = (points: number) => ({ fontSize: points, lineHeight: points * 1.4 });
