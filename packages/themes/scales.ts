import { primaryFontFamily, secondaryFontFamily } from './fonts';

/** The spacing scale. `m` is the horizontal padding of a page, and `xl` the space between its sections. */
export const space = { xs: 5, s: 10, m: 15, l: 20, xl: 30, xxl: 40 };

/** The maximum width of a page's content, including its padding. Page titles use the same column. */
export const PAGE_WIDTH = 720;
export const pageColumn = { width: '100%', maxWidth: PAGE_WIDTH, alignSelf: 'center' } as const;

export const radii = { chip: 6, field: 10, card: 20, sheet: 20, pill: 100 };

export const shadow = {
  card: { boxShadow: '0 2px 8px rgba(16, 23, 53, 0.08)' },
  /** For elements above the page, such as dialogs and menus. */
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

  // The styles below are not part of the scale. Each one is only for the purpose in its name.
  /** The level number on its medal. `praise` is for the word of praise below it. */
  medal: { ...bold, fontSize: 58, lineHeight: 66 },
  praise: { ...bold, fontSize: 35, lineHeight: 42 },
  /** An emoji in place of an image. */
  emoji: { ...regular, fontSize: 50, lineHeight: 64 },
  /** The heading of a completed activity, or of a lesson that failed to load. */
  outcome: { ...bold, fontSize: 30, lineHeight: 38 },
  /** A level or a score that is the main content of a card. */
  figure: { ...bold, fontSize: 28, lineHeight: 34 },
  /** The HTTP status of a failed request. */
  status: { ...bold, fontSize: 40, lineHeight: 48 },
  /** The short text of an empty view, and the word that was looked up in the dictionary. */
  headword: { ...bold, fontSize: 25, lineHeight: 32 },
  /** A title on a colored header, such as a dialog's. */
  banner: { ...bold, fontSize: 22, lineHeight: 28 },
  /** The student's name above the profile. */
  person: { ...bold, fontSize: 21, lineHeight: 26 },
  /** The title of a card or a row of cards, smaller than a section's title. */
  subtitle: { ...bold, fontSize: 18, lineHeight: 24 },
  /** Sentences with text fields in them, which need a large line height. */
  gaps: { ...regular, fontSize: 18, lineHeight: 32 },
  /** The most important line of a card. */
  lead: { ...regular, fontSize: 17, lineHeight: 24 },
  /** A line below a card's content. */
  aside: { ...regular, fontSize: 15, lineHeight: 22 },
  /** A word in its own box or bubble, such as the unit of points. */
  label: { ...bold, fontSize: 13, lineHeight: 16 },
  /** A date at the end of a line. */
  date: { ...regular, fontSize: 13, lineHeight: 18 },
  /** The example sentences of the dictionary, and the tiny label above them. */
  example: { ...italic, fontSize: 13, lineHeight: 20 },
  fine: { ...regular, fontSize: 8, lineHeight: 12 },
  /** A small uppercase label above a text. */
  overline: { ...primaryFontFamily.bold, fontSize: 11, lineHeight: 16 },
  /** The count on an icon, in a circle with a diameter of 14. */
  badge: { ...bold, fontSize: 10, lineHeight: 14 },
};

/**
 * For text fields. No line height, because phones would place the text too low. No smaller text, because
 * iPhones zoom in on such fields.
 */
export const fieldText = { ...regular, fontSize: 16 };

/** For the few texts whose size depends on the window or on a prop. All others use `textStyles`. */
export const textOfSize = (points: number) => ({ fontSize: points, lineHeight: points * 1.4 });
