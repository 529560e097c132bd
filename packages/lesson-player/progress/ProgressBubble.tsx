import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useAnimatedTo } from '@talkvane/themes';
import { Icon, ThemedText2, ThemedView } from '../pieces';
import { useColors } from '../provider';

/** The percentage in a balloon above the end of a progress bar's fill. */
export const ProgressBubble = ({ value, isVisible }: { value: string; isVisible: boolean }) => {
  const colors = useColors();
  const visibility = useAnimatedTo(isVisible ? 1 : 0, {
    from: 0,
    duration: 150,
    easing: Easing.linear,
  });

  return (
    <Animated.View
      aria-hidden
      style={[
        styles.box,
        {
          opacity: visibility,
          transform: [
            { translateY: visibility.interpolate({ inputRange: [0, 1], outputRange: [4, 0] }) },
          ],
        },
      ]}
    >
      <ThemedView style={styles.label}>
        <ThemedText2 type="onPrimary" fontSize={14}>
          {value}
        </ThemedText2>
      </ThemedView>
      <View style={styles.pointer}>
        <Icon name="caret-down" type="solid" size={20} color={colors.primary} />
      </View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    right: -46,
    bottom: 15,
    width: 100,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  label: { paddingHorizontal: 10, paddingVertical: 2, borderRadius: 4 },
  pointer: { position: 'absolute', bottom: -10, left: 0, right: 0, alignItems: 'center' },
});
