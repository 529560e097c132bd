import { ButtonSpinner } from '@talkvane/components';
import { useOnce } from '@talkvane/utils';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useColors } from './look/palette';

export type PureButtonProps = {
  /** While its promise is open, the button takes no further press. */
  onPress?: () => unknown;
  children?: ReactNode;
  color?: string;
  rounded?: boolean;
  disabled?: boolean;
  loading?: boolean;
  outline?: boolean;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  testID?: string;
};

/** A button around anything. Without an action it takes no presses, but keeps its colour. */
export function PureButton({
  onPress,
  children,
  color,
  rounded = false,
  disabled = false,
  loading = false,
  outline = false,
  style,
  containerStyle,
  ...rest
}: PureButtonProps) {
  const colors = useColors();
  const fill = color || colors.primary;
  const [press, isRunning] = useOnce(() => onPress?.());
  return (
    <View style={containerStyle}>
      <Pressable
        {...rest}
        accessibilityRole="button"
        aria-busy={loading || isRunning}
        disabled={disabled || !onPress}
        onPress={() => {
          if (!loading) void press();
        }}
        style={[
          styles.block,
          { borderRadius: rounded ? 40 : 10, backgroundColor: fill },
          style,
          disabled && { backgroundColor: colors.darkGray },
          loading && styles.loading,
          outline && { borderWidth: 1, borderColor: fill, backgroundColor: colors.background },
        ]}
      >
        {loading && <ButtonSpinner size="small" color={colors.onPrimary} style={styles.spinner} />}
        {children}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 30,
    paddingVertical: 10,
  },
  loading: { paddingLeft: 15 },
  spinner: { marginRight: 10 },
});

export default PureButton;
