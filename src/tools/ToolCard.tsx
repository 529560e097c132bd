import { fieldText, isWebPlatform } from '@talkvane/themes';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCardLayout } from '../ui';

/**
 * The card for a tool's text. In wide windows its height is limited, so that the button stays near the text.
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

/** A text field as wide as its page. It has no focus outline, because the caret is enough. */
export const fullWidthField = { ...fieldText, outlineStyle: 'solid', outlineWidth: 0 } as const;

const styles = StyleSheet.create({
  card: { flex: 1 },
  low: { maxHeight: 420 },
});
