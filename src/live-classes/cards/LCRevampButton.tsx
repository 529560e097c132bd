import type { StyleProp, ViewStyle } from 'react-native';
import { useSingleFlight } from '@talkvane/utils';
import { Button, useColors } from '../../ui';

type Props = {
  type?: 'button' | 'text';
  /** The label's font size, which is also the button's horizontal padding. */
  size?: number;
  children: string;
  style?: StyleProp<ViewStyle>;
  /** Without a handler, the button is dimmed and can't be pressed. */
  onPress?: () => unknown;
};

/** A button that shows a spinner and ignores presses until the promise of the last press has settled. */
export const LCRevampButton = ({ type = 'button', size = 16, children, style, onPress }: Props) => {
  const { secondary, onPrimary } = useColors();
  const [press, isRunning] = useSingleFlight(() => onPress?.());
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
