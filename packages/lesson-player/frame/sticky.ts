import type { ViewStyle } from 'react-native';

/** `position: sticky` works in browsers, but React Native's types don't include it. */
export const stickyTop = { position: 'sticky', top: 0 } as unknown as ViewStyle;
export const stickyBottom = { position: 'sticky', bottom: 0 } as unknown as ViewStyle;
