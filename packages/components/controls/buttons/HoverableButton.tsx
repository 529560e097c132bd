import { memo, useEffect, useRef, type ReactNode } from 'react';
import {
  TouchableOpacity,
  View,
  type StyleProp,
  type TouchableOpacityProps,
  type ViewStyle,
} from 'react-native';
import { useHover } from '@talkvane/themes';
import { pressedByEnter, pressedBySpace } from '../pressed-by-space';

type HoverableButtonProps = Omit<TouchableOpacityProps, 'children'> & {
  onHoverIn?: () => void;
  onHoverOut?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  children: (isHovered: boolean) => ReactNode;
};

/** A button whose content knows whether a pointer rests on it. */
export const HoverableButton = memo(function HoverableButton({
  onHoverIn,
  onHoverOut,
  containerStyle,
  children,
  ...button
}: HoverableButtonProps) {
  const container = useRef<View>(null);
  const isHovered = useHover(container);
  useEffect(() => {
    if (isHovered) onHoverIn?.();
    else onHoverOut?.();
  }, [isHovered, onHoverIn, onHoverOut]);

  // The handler of a press reads nothing of its event.
  const press = button.disabled ? undefined : (button.onPress as (() => void) | undefined);
  const keys = {
    ...(button.accessibilityRole === 'link' && pressedByEnter(press)),
    ...(button.accessibilityRole === 'tab' && pressedBySpace(press)),
  };
  return (
    <View ref={container} style={containerStyle}>
      <TouchableOpacity accessibilityRole="button" {...keys} {...button}>
        {children(isHovered)}
      </TouchableOpacity>
    </View>
  );
});
