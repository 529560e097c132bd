import type { ReactNode } from 'react';
import { StyleSheet, TouchableHighlight, View, type StyleProp, type ViewStyle } from 'react-native';
import { ButtonSpinner } from '@talkvane/components';
import { useColors } from './look/palette';

export type PureButtonProps = {
  onPress?: () => void;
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
  accessibilityLabel,
  testID,
}: PureButtonProps) {
  const colors = useColors();
  const fill = color || colors.primary;
  const corner = { borderRadius: rounded ? 40 : 10 };
  const inactive = !onPress || loading || disabled;

  return (
    <View style={containerStyle}>
      <TouchableHighlight
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        aria-busy={loading}
        activeOpacity={1}
        disabled={inactive}
        onPress={onPress}
        style={corner}
        testID={testID}
        underlayColor="transparent"
      >
        <View
          style={[
            styles.block,
            corner,
            { backgroundColor: fill },
            style,
            disabled && { backgroundColor: colors.darkGray },
            loading && styles.loading,
            outline && { borderWidth: 1, borderColor: fill, backgroundColor: colors.background },
          ]}
        >
          {loading && (
            <ButtonSpinner size="small" color={colors.onPrimary} style={styles.spinner} />
          )}
          {children}
        </View>
      </TouchableHighlight>
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 30,
    paddingVertical: 10,
  },
  loading: { paddingLeft: 15 },
  spinner: { marginRight: 10 },
});

export default PureButton;
