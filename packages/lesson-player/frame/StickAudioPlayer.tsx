import { Animated, StyleSheet, View } from 'react-native';
import { isWebPlatform } from '@talkvane/themes';
import { maxWidthBox } from '../pieces';
import { useOnLayout } from '../progress/useOnLayout';
import { useColors } from '../provider';
import { AudioPlayerWithProvider, type AudioPlayerProps } from '../sound';
import { stickyTop } from './sticky';

/** An audio player that scrolls with the page until it reaches the top of the window, and stays there. */
export const StickAudioPlayer = ({
  scrollY,
  ...player
}: Omit<AudioPlayerProps, 'sound'> & {
  url?: string;
  /** The page's scroll offset. Browsers use `position: sticky` instead. */
  scrollY?: Animated.Value;
}) => {
  const colors = useColors();
  const [{ y: top }, onLayout] = useOnLayout();
  // Compensates for scrolling once the player has reached the top of the window, so that it stays there.
  const follow = scrollY && {
    transform: [
      {
        translateY: scrollY.interpolate({
          inputRange: [top - 1, top, top + 1],
          outputRange: [0, 0, 1],
        }),
      },
    ],
  };
  return (
    <Animated.View
      onLayout={onLayout}
      style={[
        styles.bar,
        { backgroundColor: colors.primary },
        isWebPlatform ? [styles.webBar, stickyTop] : follow,
      ]}
    >
      <View style={[maxWidthBox, styles.content]}>
        <AudioPlayerWithProvider
          isTextProgressVisible
          isSlowButtonVisible
          barContainerColor={colors.primaryOpacity}
          activeColor={colors.onPrimary}
          inactiveColor={colors.onPrimary}
          {...player}
        />
      </View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  bar: { paddingBottom: 8, zIndex: 9 },
  webBar: { paddingBottom: 20 },
  content: { paddingHorizontal: 15 },
});
