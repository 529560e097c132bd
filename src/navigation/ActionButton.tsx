import { secondaryFontFamily } from '@talkvane/themes';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Button } from 'react-native-paper';

type Props = {
  title: string;
  onPress?: () => void;
  loading?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

export default function ActionButton({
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
      <Button
        mode="contained"
        uppercase={false}
        loading={loading}
        disabled={loading || disabled}
        onPress={onPress}
        style={[styles.button, style]}
        contentStyle={[styles.content, contentStyle]}
        labelStyle={styles.label}
      >
        {title}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', paddingTop: 10, paddingHorizontal: 15, marginBottom: 25 },
  button: { width: '100%', maxWidth: 380 },
  content: { height: 45 },
  label: { ...secondaryFontFamily.semiBold, fontSize: 17, letterSpacing: 0 },
});
