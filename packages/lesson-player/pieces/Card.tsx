import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { isWebPlatform } from '@talkvane/themes';
import { useColors } from '../provider';

/** A box with a border for an activity's texts. `solid` cards have no shadow. */
export const Card = ({
  children,
  containerStyle,
  solid = false,
  disabled = false,
}: PropsWithChildren<{
  containerStyle?: StyleProp<ViewStyle>;
  solid?: boolean;
  disabled?: boolean;
}>) => {
  const colors = useColors();
  return (
    <View
      style={[
        styles.card,
        { backgroundColor: colors.background, borderColor: colors.borderColor },
        !solid && styles.raised,
        disabled && styles.disabled,
        containerStyle,
      ]}
    >
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderRadius: 8 },
  raised: {
    shadowColor: '#000000',
    shadowOpacity: 0.2,
    shadowOffset: { width: 0, height: 0 },
    shadowRadius: isWebPlatform ? 6 : 3,
    elevation: 4,
  },
  disabled: { pointerEvents: 'none' },
});
