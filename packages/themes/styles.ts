import { Platform, type DimensionValue, type FlexAlignType, type ViewStyle } from 'react-native';

export const isWebPlatform = Platform.OS === 'web';

/** Whether to tell of keys to press: a phone's browser has none. */
export const hasKeyboard = isWebPlatform && !globalThis.matchMedia?.('(hover: none)').matches;

/** Makes a function that sets one entry of a style. */
const sets =
  <Value>() =>
  <Key extends string>(key: Key) =>
  <V extends Value>(value: V) =>
    ({ [key]: value }) as Record<Key, V>;

const size = sets<DimensionValue>();
const points = sets<number>();
const paint = sets<string>();

export const margin = size('margin');
export const mt = size('marginTop');
export const mb = size('marginBottom');
export const ml = size('marginLeft');
export const mr = size('marginRight');
export const mh = size('marginHorizontal');
export const mv = size('marginVertical');

export const padding = size('padding');
export const pt = size('paddingTop');
export const pb = size('paddingBottom');
export const pl = size('paddingLeft');
export const pr = size('paddingRight');
export const ph = size('paddingHorizontal');
export const pv = size('paddingVertical');

export const width = size('width');
export const height = size('height');
export const minWidth = size('minWidth');
export const maxWidth = size('maxWidth');
export const minHeight = size('minHeight');
export const maxHeight = size('maxHeight');

export const position = sets<'absolute' | 'relative'>()('position');
export const top = size('top');
export const left = size('left');
export const right = size('right');
export const zIndex = points('zIndex');

export const bc = paint('backgroundColor');
export const color = paint('color');
export const borderColor = paint('borderColor');
export const shadowColor = paint('shadowColor');

export const border = points('borderWidth');
export const btw = points('borderTopWidth');
export const rounded = points('borderRadius');
export const borderRadius = rounded;

export const opacity = points('opacity');
export const overflow = sets<'visible' | 'hidden' | 'scroll'>()('overflow');

export const fs = points('fontSize');
export const lineHeight = points('lineHeight');
export const letterSpacing = points('letterSpacing');
export const textAlign = sets<'auto' | 'left' | 'right' | 'center' | 'justify'>()('textAlign');
export const textTransform = sets<'none' | 'capitalize' | 'uppercase' | 'lowercase'>()(
  'textTransform',
);

const ends = { start: 'flex-start', end: 'flex-end', center: 'center' } as const;
const flexItems: Record<string, FlexAlignType> = { ...ends, baseline: 'baseline' };
const flexSpread: Record<string, ViewStyle['justifyContent']> = {
  ...ends,
  between: 'space-between',
  around: 'space-around',
};

type End = keyof typeof ends;
export type FlexToken =
  | `flex-${number}`
  | 'flex-row'
  | 'flex-column'
  | 'flex-row-reverse'
  | 'flex-wrap'
  | `flex-grow-${number}`
  | `flex-shrink-${number}`
  | `align-items-${End | 'baseline'}`
  | `align-self-${End}`
  | 'align-content-center'
  | `justify-content-${End | 'between' | 'around'}`;

const flexStyle = (token: FlexToken): ViewStyle => {
  const [, property, value] = /^(.+?)-([^-]+|row-reverse)$/.exec(token)!;
  switch (property) {
    case 'align-items':
      return { alignItems: flexItems[value] };
    case 'align-self':
      return { alignSelf: flexItems[value] };
    case 'align-content':
      return { alignContent: 'center' };
    case 'justify-content':
      return { justifyContent: flexSpread[value] };
    case 'flex-grow':
      return { flexGrow: Number(value) };
    case 'flex-shrink':
      return { flexShrink: Number(value) };
    default:
      if (value === 'wrap') return { flexWrap: 'wrap' };
      if (value === 'row' || value === 'column' || value === 'row-reverse') {
        return { flexDirection: value };
      }
      return { flex: Number(value) };
  }
};

/** Merges layout tokens: `flex('flex-row', 'justify-content-between')`. */
export const flex = (...tokens: FlexToken[]): ViewStyle =>
  Object.assign({}, ...tokens.map(flexStyle));

const fontSizes = { small: 12, regular: 14, large: 16, huge: 20 };
export type FontSizeName = keyof typeof fontSizes;

const getFontSize = (name: FontSizeName) => fontSizes[name];
export const useVTTextFontSize = () => ({ getFontSize });
