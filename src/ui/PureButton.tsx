import { ButtonSpinner } from '@talkvane/components';
import { useSingleFlight } from '@talkvane/utils';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useColors } from './look/palette';

export type PureButtonProps = {
  /** If this returns a promise, further presses are ignored until it settles. */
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

/** A button around any content. Without `onPress` it can't be pressed, but keeps its color. */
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
  const [press, isRunning] = useSingleFlight(() => onPress?.());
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
