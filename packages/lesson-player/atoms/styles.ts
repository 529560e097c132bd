import { Platform, StyleSheet, type ViewStyle } from 'react-native';
import { mediaQueryValues } from './sizes';

/** The scale of the window that the player was loaded in; turning it later changes nothing here. */
const { extraSmall, small, medium, large, extraLarge } = mediaQueryValues();

const atoms = StyleSheet.create({
  extraSmallPaddingBox: { padding: extraSmall },
  smallPaddingBox: { padding: small },
  mediumPaddingBox: { padding: medium },
  largePaddingBox: { padding: large },
  extraLargePaddingBox: { padding: extraLarge },
  extraSmallPaddingTopBox: { paddingTop: extraSmall },
  extraSmallPaddingBottomBox: { paddingBottom: extraSmall },
  smallPaddingBottom: { paddingBottom: small },
  largePaddingBottom: { paddingBottom: large },
  extraSmallPaddingHorizontalOptionButton: { paddingHorizontal: extraSmall / 2 },
  smallPaddingHorizontalBox: { paddingHorizontal: small },
  mediumPaddingHorizontalBox: { paddingHorizontal: medium },
  largePaddingHorizontalBox: { paddingHorizontal: large },
  extraSmallPaddingVerticalOptionButton: { paddingVertical: extraSmall / 2 },
  extraSmallPaddingVerticalBox: { paddingVertical: extraSmall },
  smallPaddingVerticalBox: { paddingVertical: small },
  mediumPaddingVerticalBox: { paddingVertical: medium },
  extraSmallMarginHorizontalBox: { marginHorizontal: extraSmall },
  extraSmallMarginVertical: { marginVertical: extraSmall },
  smallMarginTopBox: { marginTop: small },
  extraSmallMarginBottomBox: { marginBottom: extraSmall },
  extraSmallNegativeMarginTopBox: { marginTop: -extraSmall },
  mediumNegativeMarginTopBox: { marginTop: -medium },
  largeNegativeMarginTopBox: { marginTop: -large },
  extraLargeNegativeMarginTopBox: { marginTop: -extraLarge },
  mediumNegativeMarginBottomBox: { marginBottom: -medium },
  extraLargeNegativeMarginBottomBox: { marginBottom: -extraLarge },
  buttonProportionsLarge: { width: 1.5 * extraLarge, height: 1.5 * extraLarge },
  roundedBox: { borderRadius: 6 },
  roundedButton: { borderRadius: 32 },
  borderBox: { borderWidth: 2 },
  dashedBorderBox: { borderStyle: 'dashed', borderWidth: 2 },
  row: { flexDirection: 'row' },
  column: { flexDirection: 'column' },
  contentApart: { justifyContent: 'space-between' },
  centeredBox: { alignItems: 'center', justifyContent: 'center' },
  centeredRowBox: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  shadowButton: { shadowOffset: { width: 0, height: 2 } },
  /** The content column of the player's pages. */
  maxWidthBox: { maxWidth: 850, width: '100%', alignSelf: 'center' },
});

export const {
  extraSmallPaddingBox,
  smallPaddingBox,
  mediumPaddingBox,
  largePaddingBox,
  extraLargePaddingBox,
  extraSmallPaddingTopBox,
  extraSmallPaddingBottomBox,
  smallPaddingBottom,
  largePaddingBottom,
  extraSmallPaddingHorizontalOptionButton,
  smallPaddingHorizontalBox,
  mediumPaddingHorizontalBox,
  largePaddingHorizontalBox,
  extraSmallPaddingVerticalOptionButton,
  extraSmallPaddingVerticalBox,
  smallPaddingVerticalBox,
  mediumPaddingVerticalBox,
  extraSmallMarginHorizontalBox,
  extraSmallMarginVertical,
  smallMarginTopBox,
  extraSmallMarginBottomBox,
  extraSmallNegativeMarginTopBox,
  mediumNegativeMarginTopBox,
  largeNegativeMarginTopBox,
  extraLargeNegativeMarginTopBox,
  mediumNegativeMarginBottomBox,
  extraLargeNegativeMarginBottomBox,
  buttonProportionsLarge,
  roundedBox,
  roundedButton,
  borderBox,
  dashedBorderBox,
  row,
  column,
  contentApart,
  centeredBox,
  centeredRowBox,
  shadowButton,
  maxWidthBox,
} = atoms;

export const button: ViewStyle = {
  ...roundedBox,
  ...borderBox,
  ...centeredBox,
  ...smallPaddingHorizontalBox,
  paddingVertical: 6,
  borderBottomWidth: 4,
};

/** The one action of a page: as wide as a phone, and easy to hit. */
export const mainAction: ViewStyle = {
  width: '100%',
  maxWidth: 360,
  minHeight: 48,
  alignSelf: 'center',
};

/** Browsers frame what has the focus, in their own style whatever the width, unless it is "none". */
export const noOutline: Pick<ViewStyle, 'outlineWidth' | 'outlineStyle'> = Platform.select({
  web: { outlineWidth: 0, outlineStyle: 'none' as 'solid' },
  default: {},
});
