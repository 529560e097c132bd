import { useState, type ReactNode } from 'react';
import {
  Animated,
  Pressable,
  StyleSheet,
  View,
  type LayoutRectangle,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useStyledTheme } from '@talkvane/themes';
import { AnimatePresence, between, usePresenceAnimation } from '../frame/presence';

const ARROW = 6;
/** How far the popup extends past its anchor. */
const OVERHANG = 8;

type BoxProps = {
  children: ReactNode;
  anchor: LayoutRectangle;
  position: string;
  spacing: number;
  arrowColor?: string;
  showArrow: boolean;
  style?: StyleProp<ViewStyle>;
};

const Box = ({ children, anchor, position, spacing, arrowColor, showArrow, style }: BoxProps) => {
  const { color } = useStyledTheme();
  const progress = usePresenceAnimation({ duration: 150 }, { duration: 100 });
  const isAbove = position.includes('top');
  const side = position.includes('left') ? 'left' : position.includes('right') ? 'right' : 'center';
  const arrowOffset = anchor.width / 2 - 5 + OVERHANG;
  const fill = arrowColor ?? color.border;
  return (
    <Animated.View
      style={[
        styles.box,
        isAbove ? { bottom: anchor.height + spacing } : { top: anchor.height + spacing },
        side === 'left' && { right: -OVERHANG },
        side === 'right' && { left: -OVERHANG },
        side === 'center' && styles.center,
        {
          opacity: progress,
          transform: [
            {
              translateX: side === 'center' ? 0 : between(progress, side === 'left' ? 16 : -16, 0),
            },
            { translateY: between(progress, isAbove ? spacing : -spacing, 0) },
            { scale: between(progress, 0.9, 1) },
          ],
        },
      ]}
    >
      <View
        style={[
          styles.content,
          { borderColor: color.border, backgroundColor: color.background },
          style,
        ]}
      >
        {children}
      </View>
      {showArrow && (
        <View
          style={[
            styles.arrow,
            isAbove
              ? { bottom: -ARROW, borderTopWidth: ARROW, borderTopColor: fill }
              : { top: -ARROW, borderBottomWidth: ARROW, borderBottomColor: fill },
            side === 'left' && { right: arrowOffset },
            side === 'right' && { left: arrowOffset },
            side === 'center' && styles.center,
          ]}
        />
      )}
    </Animated.View>
  );
};

type Props = {
  /** The element that the popup points to. */
  children?: ReactNode;
  isVisible: boolean;
  popupContent: ReactNode;
  popupStyle?: StyleProp<ViewStyle>;
  arrowColor?: string;
  /** For example "top-left": the popup is above its anchor and extends to the left. */
  popupPosition?: string;
  disabled?: boolean;
  showArrow?: boolean;
  popupSpacing?: number;
  onContentPress?: () => void;
};

export const Popup = ({
  children,
  isVisible,
  popupContent,
  popupStyle,
  arrowColor,
  popupPosition = 'bottom-center',
  disabled = false,
  showArrow = true,
  popupSpacing = 8,
  onContentPress,
}: Props) => {
  const [anchor, setAnchor] = useState<LayoutRectangle>();
  return (
    <View onLayout={({ nativeEvent }) => setAnchor(nativeEvent.layout)}>
      {onContentPress && children ? (
        <Pressable disabled={disabled} onPress={onContentPress}>
          {children}
        </Pressable>
      ) : (
        children
      )}
      <AnimatePresence>
        {isVisible && !!anchor && (
          <Box
            anchor={anchor}
            position={popupPosition}
            spacing={popupSpacing}
            arrowColor={arrowColor}
            showArrow={showArrow}
            style={popupStyle}
          >
            {popupContent}
          </Box>
        )}
      </AnimatePresence>
    </View>
  );
};

const styles = StyleSheet.create({
  box: { position: 'absolute', zIndex: 1 },
  center: { alignSelf: 'center' },
  content: { borderWidth: 1, borderRadius: 8 },
  arrow: {
    position: 'absolute',
    width: 0,
    height: 0,
    borderLeftWidth: ARROW,
    borderRightWidth: ARROW,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
});
