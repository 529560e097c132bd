export { digitOf, Fragment, type WordOption } from './Fragment';
export { HintButton, type HintType } from './HintButton';
export { KeyboardIndicator, KeyboardLegend, KeyboardLegendPadding } from './KeyboardLegend';
export { useTries } from './useTries';
export { useVibration } from './useVibration';
