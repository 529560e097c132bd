import type { ViewStyle } from 'react-native';

/** A column of answers, narrower than the page. */
export const centred: ViewStyle = { maxWidth: 576 };
