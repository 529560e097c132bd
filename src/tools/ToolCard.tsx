import { fieldText, isWebPlatform } from '@talkvane/themes';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCardLayout } from '../ui';

/**
 * The card around a tool's text field. In wide windows, its height is limited, so that the button below it
 * stays near the text.
 */
export const ToolCard = ({
  webMinHeight,
  children,
}: {
  webMinHeight: number;
  children: ReactNode;
}) => {
  const { isCard, card } = useCardLayout();
  const minHeight = isWebPlatform ? webMinHeight : undefined;
  return <View style={[card, styles.card, isCard && styles.low, { minHeight }]}>{children}</View>;
};

/**
 * A text field that fills the width of its card. It has no focus outline, because the caret shows the focus.
 */
export const fullWidthField = { ...fieldText, outlineStyle: 'solid', outlineWidth: 0 } as const;

const styles = StyleSheet.create({
  card: { flex: 1 },
  low: { maxHeight: 420 },
});
