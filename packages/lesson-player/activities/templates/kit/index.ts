export { digitOf, Fragment, type WordOption } from './Fragment';
export { HintButton, type HintType } from './HintButton';
export { KeyboardKeyIndicator } from './KeyboardKeyIndicator';
export { KeyboardIndicator, KeyboardLegend, KeyboardLegendPadding } from './KeyboardLegend';
export { TemplatePage } from './TemplatePage';
export { useTries } from './useTries';
export { useVibration } from './useVibration';
