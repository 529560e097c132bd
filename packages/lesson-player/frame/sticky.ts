import type { ViewStyle } from 'react-native';

/** Browsers keep a part of a page in sight by themselves; the toolkit's types don't know of it. */
export const stickyTop = { position: 'sticky', top: 0 } as unknown as ViewStyle;
export const stickyBottom = { position: 'sticky', bottom: 0 } as unknown as ViewStyle;
