import { ButtonSpinner, WrappingButton, wrappingLabel } from '@talkvane/components';
import { corner, secondaryFontFamily } from '@talkvane/themes';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { theme } from './look/theme';

type Props = {
  title: string;
  onPress?: () => void;
  loading?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

export function ActionButton({
  title,
  onPress,
  loading = false,
  disabled = false,
  style,
  contentStyle,
  containerStyle,
}: Props) {
  return (
    <View style={[styles.container, containerStyle]}>
      <WrappingButton
        mode="contained"
        uppercase={false}
        icon={loading ? ButtonSpinner : undefined}
        aria-busy={loading}
        disabled={loading || disabled}
        onPress={onPress}
        style={[styles.button, loading && styles.busy, style]}
        contentStyle={[styles.content, contentStyle]}
        labelStyle={[styles.label, loading && styles.busyLabel]}
      >
        {title}
      </WrappingButton>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', paddingTop: 10, paddingHorizontal: 15, marginBottom: 25 },
  button: { width: '100%', maxWidth: 380, borderRadius: corner.pill },
  content: { minHeight: 45 },
  // It works rather than rests, so it keeps its colours.
  busy: { backgroundColor: theme.colors.primary },
  busyLabel: { color: theme.colors.onSurface },
  label: { ...secondaryFontFamily.semiBold, fontSize: 17, letterSpacing: 0, ...wrappingLabel },
});
