import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';
import { useAnimatedTo, usePaperTheme, useStyledTheme } from '@talkvane/themes';
import { VTText } from '../../base/VTText';

const MOVE_MS = 400;
const POPUP_DELAY_MS = 300;

/** Returns a value that animates to `percentage` after a delay. */
const useFill = (percentage: number, delay: number, isNative?: boolean) => {
  const [target, setTarget] = useState(0);
  useEffect(() => {
    const timer = setTimeout(setTarget, delay, Math.min(Math.max(percentage, 0), 1));
    return () => clearTimeout(timer);
  }, [percentage, delay]);
  return useAnimatedTo(target, { duration: MOVE_MS, isNative });
};

type PopupProps = { percentage: number; barWidth: number; hasPointer?: boolean };

const ProgressBarPopup = ({ percentage, barWidth, hasPointer = false }: PopupProps) => {
  const { colors } = usePaperTheme();
  const fill = useFill(percentage, POPUP_DELAY_MS);
  const translateX = fill.interpolate({
    inputRange: [0, 1],
    outputRange: hasPointer ? [-15, barWidth - 24] : [-20, barWidth - 20],
  });
  return (
    <Animated.View
      style={[styles.popup, { backgroundColor: colors.primary, transform: [{ translateX }] }]}
    >
      <VTText fontSize={11} maxFontSizeMultiplier={1.2} color={colors.white}>
        {`${Math.round((percentage || 0) * 100)}%`}
      </VTText>
      <View style={[styles.arrow, { borderTopColor: colors.primary }]} />
    </Animated.View>
  );
};

const pointerOffset = (percentage: number) => {
  if (percentage > 0.95) return -10;
  return percentage <= 0.05 ? -3 : -6;
};

type ProgressBarProps = {
  /** The progress from 0 to 1, despite the name. */
  percentage: number;
  showPopup?: boolean;
  showPointer?: boolean;
  /** Milliseconds before the bar moves. */
  delay?: number;
  style?: StyleProp<ViewStyle>;
  barWrapperStyle?: StyleProp<ViewStyle>;
  barStyle?: StyleProp<ViewStyle>;
  pointerStyle?: StyleProp<ViewStyle>;
};

/** A thin progress bar. The percentage is shown above the bar, and moves with the progress. */
export const ProgressBar = ({
  percentage,
  showPopup = true,
  showPointer = false,
  delay = 300,
  style,
  barWrapperStyle,
  barStyle,
  pointerStyle,
}: ProgressBarProps) => {
  const { t } = useTranslation();
  const { color } = useStyledTheme();
  const [barWidth, setBarWidth] = useState(0);
  // Not animated natively, because the native driver can't animate a width.
  const fill = useFill(percentage, delay, false);
  const width = fill.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] });
  return (
    <View style={[styles.box, style]}>
      {showPopup && (
        <View aria-hidden style={styles.popupLayer}>
          <ProgressBarPopup percentage={percentage} barWidth={barWidth} hasPointer={showPointer} />
        </View>
      )}
      <View
        accessible
        role="progressbar"
        aria-label={t('nav.progress')}
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={Math.round(Math.min(Math.max(percentage || 0, 0), 1) * 100)}
        onLayout={({ nativeEvent }) => setBarWidth(nativeEvent.layout.width)}
        style={[styles.track, { backgroundColor: color.lightPrimary }, barWrapperStyle]}
      >
        <Animated.View
          style={[styles.fill, { backgroundColor: color.primary }, barStyle, { width }]}
        />
        {showPointer && (
          <View
            style={[
              styles.pointer,
              {
                borderColor: color.white,
                backgroundColor: color.primary,
                marginLeft: pointerOffset(percentage),
              },
              pointerStyle,
            ]}
          />
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  box: { flex: 1, width: '100%' },
  popupLayer: { position: 'absolute', top: -30, zIndex: 9 },
  popup: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: 36,
    borderRadius: 4,
    paddingVertical: 1,
    zIndex: 9,
    alignItems: 'center',
    justifyContent: 'center',
  },
  arrow: {
    position: 'absolute',
    bottom: -6,
    borderTopWidth: 6,
    borderLeftWidth: 6,
    borderRightWidth: 6,
    borderColor: 'transparent',
  },
  track: { flexDirection: 'row', alignItems: 'center', width: '100%', height: 4, borderRadius: 2 },
  fill: { height: 4, borderRadius: 2 },
  pointer: { width: 12, height: 12, borderRadius: 5, borderWidth: 2, marginTop: -1 },
});
