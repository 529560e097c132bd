import { Platform, StyleSheet, type ViewStyle } from 'react-native';
import { mediaQueryValues } from './sizes';

/** These sizes depend on the window's width at app start. Rotating the device doesn't change them. */
const { extraSmall, small, medium, large, extraLarge } = mediaQueryValues();

/** Creates a single style, which React Native Web turns into CSS classes. */
const atom = <Style extends ViewStyle>(style: Style) => StyleSheet.create({ style }).style;

export const extraSmallPaddingBox = atom({ padding: extraSmall });
export const smallPaddingBox = atom({ padding: small });
export const mediumPaddingBox = atom({ padding: medium });
export const largePaddingBox = atom({ padding: large });
export const extraLargePaddingBox = atom({ padding: extraLarge });
export const extraSmallPaddingTopBox = atom({ paddingTop: extraSmall });
export const extraSmallPaddingBottomBox = atom({ paddingBottom: extraSmall });
export const smallPaddingBottom = atom({ paddingBottom: small });
export const largePaddingBottom = atom({ paddingBottom: large });
export const extraSmallPaddingHorizontalOptionButton = atom({ paddingHorizontal: extraSmall / 2 });
export const smallPaddingHorizontalBox = atom({ paddingHorizontal: small });
export const mediumPaddingHorizontalBox = atom({ paddingHorizontal: medium });
export const largePaddingHorizontalBox = atom({ paddingHorizontal: large });
export const extraSmallPaddingVerticalOptionButton = atom({ paddingVertical: extraSmall / 2 });
export const extraSmallPaddingVerticalBox = atom({ paddingVertical: extraSmall });
export const smallPaddingVerticalBox = atom({ paddingVertical: small });
export const mediumPaddingVerticalBox = atom({ paddingVertical: medium });
export const extraSmallMarginHorizontalBox = atom({ marginHorizontal: extraSmall });
export const extraSmallMarginVertical = atom({ marginVertical: extraSmall });
export const smallMarginTopBox = atom({ marginTop: small });
export const extraSmallMarginBottomBox = atom({ marginBottom: extraSmall });
export const extraSmallNegativeMarginTopBox = atom({ marginTop: -extraSmall });
export const mediumNegativeMarginTopBox = atom({ marginTop: -medium });
export const largeNegativeMarginTopBox = atom({ marginTop: -large });
export const extraLargeNegativeMarginTopBox = atom({ marginTop: -extraLarge });
export const mediumNegativeMarginBottomBox = atom({ marginBottom: -medium });
export const extraLargeNegativeMarginBottomBox = atom({ marginBottom: -extraLarge });
export const buttonProportionsLarge = atom({ width: 1.5 * extraLarge, height: 1.5 * extraLarge });
export const roundedBox = atom({ borderRadius: 6 });
export const roundedButton = atom({ borderRadius: 32 });
export const borderBox = atom({ borderWidth: 2 });
export const dashedBorderBox = atom({ borderStyle: 'dashed', borderWidth: 2 });
export const row = atom({ flexDirection: 'row' });
export const column = atom({ flexDirection: 'column' });
export const contentApart = atom({ justifyContent: 'space-between' });
export const centeredBox = atom({ alignItems: 'center', justifyContent: 'center' });
export const centeredRowBox = atom({ ...row, ...centeredBox });
export const shadowButton = atom({ shadowOffset: { width: 0, height: 2 } });
/** The content column of the player's pages. */
export const maxWidthBox = atom({ maxWidth: 850, width: '100%', alignSelf: 'center' });

export const button: ViewStyle = {
  ...roundedBox,
  ...borderBox,
  ...centeredBox,
  ...smallPaddingHorizontalBox,
  paddingVertical: 6,
  borderBottomWidth: 4,
};

/** Hides the browser's focus outline. A width of 0 isn't enough, because the default outline ignores it. */
export const noOutline: Pick<ViewStyle, 'outlineWidth' | 'outlineStyle'> = Platform.select({
  web: { outlineWidth: 0, outlineStyle: 'none' as 'solid' },
  default: {},
});
