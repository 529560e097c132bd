import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { hasKeyboard } from '@talkvane/themes';
import { ThemedText2, useShortcut } from '../../../pieces';
import { useColors } from '../../../provider';

/** Shows a keyboard shortcut and handles it. Renders nothing on phones. */
export const KeyboardKeyIndicator = ({
  keyCode,
  onKeyPress,
  style,
  disabled = false,
}: {
  keyCode: string;
  onKeyPress: () => void;
  style?: StyleProp<ViewStyle>;
  disabled?: boolean;
}) => {
  const colors = useColors();
  useShortcut(disabled ? '' : keyCode, onKeyPress);
  if (disabled || !hasKeyboard) return null;
  return (
    <View
      aria-hidden
      style={[
        styles.key,
        { backgroundColor: colors.background, borderColor: colors.borderColor },
        style,
      ]}
    >
      <ThemedText2 fontSize={14} fontWeightStyle="bold">
        {keyCode}
      </ThemedText2>
    </View>
  );
};

const styles = StyleSheet.create({
  key: {
    minWidth: 26,
    alignItems: 'center',
    paddingHorizontal: 6,
    borderWidth: 2,
    borderBottomWidth: 4,
    borderRadius: 6,
  },
});
