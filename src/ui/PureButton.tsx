import { VTButton, type VTButtonProps } from '@talkvane/components';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useColors } from './look/palette';

export type PureButtonProps = Pick<
  VTButtonProps,
  | 'accessibilityLabel'
  | 'children'
  | 'color'
  | 'disabled'
  | 'loading'
  | 'onPress'
  | 'style'
  | 'testID'
> & {
  rounded?: boolean;
  outline?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A button around anything. Without an action it takes no presses, but keeps its colour. */
export function PureButton({
  children,
  color,
  rounded = false,
  disabled = false,
  outline = false,
  style,
  containerStyle,
  ...rest
}: PureButtonProps) {
  const colors = useColors();
  const fill = color || colors.primary;
  return (
    <View style={containerStyle}>
      <VTButton
        {...rest}
        disabled={disabled}
        color={fill}
        mode={outline ? 'outlined' : 'contained'}
        content={children}
        contentStyle={styles.content}
        style={[
          styles.block,
          { borderRadius: rounded ? 40 : 10 },
          style,
          disabled && { backgroundColor: colors.darkGray },
          outline && { borderColor: fill, backgroundColor: colors.background },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: 30, paddingVertical: 10 },
  content: { paddingHorizontal: 0 },
});

export default PureButton;
