import { primaryFontFamily, secondaryFontFamily } from './fonts';

/** The steps between things. A page's gutter is `m`, its sections stand `xl` apart. */
export const space = { xs: 5, s: 10, m: 15, l: 20, xl: 30, xxl: 40 };

export const corner = { chip: 6, field: 10, card: 20, sheet: 20, pill: 100 };

export const shadow = {
  card: { boxShadow: '0 2px 8px rgba(16, 23, 53, 0.08)' },
  /** What lies above the page. */
  raised: { boxShadow: '0 12px 32px rgba(16, 23, 53, 0.18)' },
};

/** Milliseconds. `useMotion` gives the same, or none to who wants none. */
export const motion = { press: 100, change: 200, enter: 300 };

const { semiBold, bold } = secondaryFontFamily;
const { regular } = primaryFontFamily;

export const textStyles = {
  display: { ...bold, fontSize: 32, lineHeight: 38 },
  title: { ...bold, fontSize: 24, lineHeight: 30 },
  section: { ...bold, fontSize: 20, lineHeight: 26 },
  row: { ...semiBold, fontSize: 16, lineHeight: 22 },
  body: { ...regular, fontSize: 16, lineHeight: 24 },
  small: { ...regular, fontSize: 14, lineHeight: 21 },
  caption: { ...regular, fontSize: 12, lineHeight: 18 },
};
