import { VTButton } from '@talkvane/components';
import { textStyles } from '@talkvane/themes';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

type Props = {
  title: string;
  onPress?: () => unknown;
  loading?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The main button below a form or a message. On phones, it fills the width. */
export function ActionButton({ title, style, contentStyle, containerStyle, ...rest }: Props) {
  return (
    <View style={[styles.container, containerStyle]}>
      <VTButton
        {...rest}
        style={[styles.button, style]}
        contentStyle={[styles.content, contentStyle]}
        labelStyle={textStyles.row}
      >
        {title}
      </VTButton>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', paddingTop: 10, paddingHorizontal: 15, marginBottom: 25 },
  button: { width: '100%', maxWidth: 380 },
  content: { minHeight: 45 },
});
