import type { StyleProp, ViewStyle } from 'react-native';
import { useOnce } from '@talkvane/utils';
import { Button, useColors } from '../../ui';

type Props = {
  type?: 'button' | 'text';
  /** The size of the label, and of the space at its sides. */
  size?: number;
  children: string;
  style?: StyleProp<ViewStyle>;
  /** Without it the button waits, dimmed. */
  onPress?: () => unknown;
};

/** A button that is busy, and deaf to presses, for as long as the promise of a press is open. */
export const LCRevampButton = ({ type = 'button', size = 16, children, style, onPress }: Props) => {
  const { secondary, onPrimary } = useColors();
  const [press, isRunning] = useOnce(() => onPress?.());
  const isText = type === 'text';
  return (
    <Button
      rounded
      loading={isRunning}
      color={isText ? 'transparent' : secondary}
      size={size}
      textStyle={{ color: isText ? secondary : onPrimary, flexShrink: 1 }}
      style={[
        { paddingHorizontal: size, minHeight: 44, justifyContent: 'center' },
        !onPress && { opacity: 0.4 },
        style,
      ]}
      onPress={onPress && press}
    >
      {children}
    </Button>
  );
};
