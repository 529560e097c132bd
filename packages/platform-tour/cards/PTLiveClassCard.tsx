import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { VTButton, VTText } from '@talkvane/components';
import { isWebPlatform, useDimension, useStyledTheme } from '@talkvane/themes';

type Props = {
  title: string;
  description: ReactNode;
  /** On large screens, the image needs an absolute position. Otherwise it would be below the button. */
  image: ReactNode;
  actionLabel: string;
  onActionPress: () => unknown;
};

/** A card that helps with live classes: a text, an image and a button. */
export const PTLiveClassCard = ({
  title,
  description,
  image,
  actionLabel,
  onActionPress,
}: Props) => {
  const { color } = useStyledTheme();
  const { isMediumSize } = useDimension();
  return (
    <View
      style={[
        styles.card,
        { backgroundColor: color.white },
        isWebPlatform && !isMediumSize && styles.full,
      ]}
    >
      <VTText fontSize={20} color={color.primary} accessibilityRole="header">
        {title}
      </VTText>
      <View style={[styles.block, isMediumSize ? { backgroundColor: color.white } : styles.apart]}>
        <View style={styles.text}>{description}</View>
        <View style={styles.actions}>
          <VTButton mode="outlined" type="accent" onPress={onActionPress}>
            {actionLabel}
          </VTButton>
          {isMediumSize && image}
        </View>
      </View>
      {!isMediumSize && image}
    </View>
  );
};

const styles = StyleSheet.create({
  card: { borderRadius: 8, padding: 24, overflow: 'hidden' },
  full: { height: '100%' },
  block: { borderRadius: 8, marginTop: 8, gap: 20 },
  apart: { flex: 1, justifyContent: 'space-between' },
  // Renders the text on top of the image, because long texts overlap it.
  text: { zIndex: 1 },
  actions: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
});
