import type { PropsWithChildren } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { AnswerWithVerdict } from '../../../choices';
import { useColors } from '../../../provider';
import { KeyboardKeyIndicator } from '../kit';

/** A card that the student selects by pressing it or its digit key. */
export const TouchableCard = ({
  onPress,
  keyCode,
  children,
  containerStyle,
  disabled = false,
  selected = false,
  selectedColor,
  label,
  isRight,
}: PropsWithChildren<{
  onPress: () => void;
  keyCode: string;
  containerStyle?: StyleProp<ViewStyle>;
  disabled?: boolean;
  selected?: boolean;
  selectedColor?: string;
  label?: string;
  /** Whether the choice was right, once it has been checked. */
  isRight?: boolean;
}>) => {
  const colors = useColors();
  const borderColor = selected ? (selectedColor ?? colors.primary) : colors.borderColor;
  return (
    <AnswerWithVerdict isRight={isRight} style={containerStyle}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={label}
        accessibilityState={{ selected, disabled }}
        aria-pressed={selected}
        disabled={disabled}
        onPress={onPress}
        style={[styles.card, { backgroundColor: colors.background, borderColor }]}
      >
        {children}
        <View style={styles.side}>
          <KeyboardKeyIndicator keyCode={keyCode} onKeyPress={onPress} disabled={disabled} />
        </View>
      </Pressable>
    </AnswerWithVerdict>
  );
};

const styles = StyleSheet.create({
  card: { padding: 8, borderWidth: 2, borderBottomWidth: 4, borderRadius: 10 },
  side: {
    position: 'absolute',
    right: -14,
    top: 0,
    bottom: 0,
    justifyContent: 'center',
    zIndex: 1,
  },
});
