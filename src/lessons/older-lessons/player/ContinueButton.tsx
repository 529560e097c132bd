import { TapGuard } from '@talkvane/components';
import { useAnimatedTo } from '@talkvane/themes';
import { useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { SafeAreaView, type Edge } from 'react-native-safe-area-context';
import { useColors } from '../../../ui';
import { ActivityActionButton } from '../../../ui/activity';

type Props = {
  isVisible?: boolean;
  /** Shows a plain button below the slide instead of a panel. */
  simpleMode?: boolean;
  onPress: () => void;
  title?: string;
};

const springEasing = Easing.elastic(1);
const edges: readonly Edge[] = ['bottom', 'left', 'right'];

/** A panel with the Continue button. It springs up from the bottom edge of the screen. */
const FullPanel = ({
  isVisible,
  onPress,
  title,
}: { isVisible: boolean } & Pick<Props, 'onPress'> & { title: string }) => {
  const { primaryLight } = useColors();
  const [height, setHeight] = useState(0);
  const hidden = useAnimatedTo(isVisible ? 0 : 1, {
    duration: isVisible ? 250 : 0,
    easing: springEasing,
  });
  const translateY = hidden.interpolate({ inputRange: [0, 1], outputRange: [0, height] });
  return (
    <Animated.View
      aria-hidden={!isVisible}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[
        styles.panel,
        { backgroundColor: primaryLight, transform: [{ translateY }] },
        // Hides the panel until its height is known, because a closed panel is moved down by its height.
        !height && styles.unseen,
      ]}
    >
      {/* Briefly ignores taps, because the panel covers the button that checks the answers. Otherwise, a
          double tap on that button would press "Continue". */}
      <TapGuard resetKey={isVisible}>
        <SafeAreaView edges={edges}>
          <ActivityActionButton title={title} disabled={!isVisible} onPress={onPress} />
        </SafeAreaView>
      </TapGuard>
    </Animated.View>
  );
};

export const ContinueButton = ({ isVisible = false, simpleMode = true, onPress, title }: Props) => {
  const label = title || 'Continue';
  return simpleMode ? (
    <SafeAreaView edges={edges}>
      <ActivityActionButton title={label} visible={isVisible} onPress={onPress} />
    </SafeAreaView>
  ) : (
    <FullPanel isVisible={isVisible} onPress={onPress} title={label} />
  );
};

const styles = StyleSheet.create({
  panel: { position: 'absolute', left: 0, right: 0, bottom: 0, paddingTop: 20 },
  unseen: { opacity: 0 },
});
