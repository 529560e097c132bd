import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useStyledTheme } from '@talkvane/themes';
import { LinkText } from '../../controls/LinkText';

type TooltipButton = { label: string; onPress: () => void };

export type TooltipProps = {
  /** The box's links. Empty entries are ignored. */
  buttons?: (TooltipButton | null | undefined | false)[];
  height?: number;
  /** The box's minimum width. Long labels make it wider. */
  width?: number;
  style?: StyleProp<ViewStyle>;
  align?: 'left' | 'right' | 'top-right' | 'top-left';
};

/** A small box with links, next to its parent element. */
export const Tooltip = memo(function Tooltip({
  buttons = [],
  height = 80,
  width = 175,
  style,
  align = 'left',
}: TooltipProps) {
  const { color } = useStyledTheme();
  const isAbove = align.startsWith('top');
  const isRight = align.endsWith('right');
  return (
    <View
      style={[
        styles.box,
        { height, minWidth: width, backgroundColor: color.white, borderColor: color.border },
        !isRight && styles.pinned,
        isAbove ? { top: -height } : { bottom: -height },
        style,
      ]}
    >
      <View
        style={[
          styles.arrow,
          { backgroundColor: color.white, borderColor: color.border },
          isRight ? styles.arrowRight : styles.arrowLeft,
          isAbove ? styles.arrowDown : styles.arrowUp,
        ]}
      />
      {buttons.map(
        (button) =>
          button && (
            <LinkText
              key={button.label}
              label={button.label}
              onPress={button.onPress}
              fontSize={14}
              color={color.black}
            />
          ),
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    right: 0,
    zIndex: 2,
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 4,
  },
  pinned: { left: 0 },
  arrow: { position: 'absolute', width: 10, height: 10, transform: [{ rotate: '45deg' }] },
  arrowLeft: { left: 14 },
  arrowRight: { right: 14 },
  arrowUp: { top: -6, borderTopWidth: 1, borderLeftWidth: 1 },
  arrowDown: { bottom: -6, borderBottomWidth: 1, borderRightWidth: 1 },
});
