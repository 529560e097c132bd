import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { rgba, useStyledTheme } from '@talkvane/themes';
import { Icon } from '../../icons/Icon';
import { CircleIcon } from '../../pieces/CircleIcon';

/** A short line with an emoji or icon in the middle. */
export const EmojiDivider = ({ emoji }: { emoji?: ReactNode }) => {
  const { color } = useStyledTheme();
  const line = [styles.line, { backgroundColor: rgba(color.primary, 0.05) }];
  return (
    <View style={styles.row}>
      <View style={line} />
      <View style={styles.emoji}>{emoji}</View>
      <View style={line} />
    </View>
  );
};

type EllipseIconProps = { color?: string; iconSize?: number; children?: ReactNode };

/** A tinted circle with content. An icon without a color of its own has the circle's color. */
export const EllipseIcon = ({ color, iconSize = 32, children }: EllipseIconProps) => {
  const theme = useStyledTheme();
  const tint = color ?? theme.color.primary;
  const size = iconSize * 2.5;
  return (
    <View style={styles.row}>
      <View
        style={[
          styles.row,
          styles.emoji,
          { width: size, height: size, borderRadius: size / 2, backgroundColor: rgba(tint, 0.15) },
        ]}
      >
        <Text style={{ fontSize: iconSize * 0.625, color: tint }}>{children}</Text>
      </View>
    </View>
  );
};

export const CheckEmojiDivider = () => (
  <EmojiDivider
    emoji={
      <EllipseIcon iconSize={32}>
        <Icon name="check" size={32} />
      </EllipseIcon>
    }
  />
);

export const WinkEmojiDivider = () => (
  <EmojiDivider emoji={<CircleIcon name="smile-wink" solid iconSize={32} />} />
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  line: { width: 100, height: 2 },
  emoji: { marginHorizontal: 10 },
});
