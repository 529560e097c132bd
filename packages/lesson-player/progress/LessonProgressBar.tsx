import { useEffect, useState } from 'react';
import { Easing, Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';
import { isWebPlatform } from '@talkvane/themes';
import { useColors } from '../provider';
import { PositionIndicator } from './PositionIndicator';
import { ProgressBarFragment } from './ProgressBarFragment';
import { useOnLayout } from './useOnLayout';

const LABEL_MS = 2000;

type LessonProgressBarProps = {
  currentIndex?: number;
  totalActivities?: number;
  completedActivities?: number;
  isIndicatorVisible?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A progress bar without segments. Shows the percentage for two seconds after a tap, or on hover. */
export const LessonProgressBar = ({
  currentIndex = 0,
  totalActivities = 1,
  completedActivities = 0,
  isIndicatorVisible = true,
  containerStyle,
}: LessonProgressBarProps) => {
  const { t } = useTranslation();
  const colors = useColors();
  const [{ width }, onLayout] = useOnLayout();
  const [isLabelVisible, setLabelVisible] = useState(false);
  useEffect(() => {
    if (!isLabelVisible || isWebPlatform) return;
    const timer = setTimeout(() => setLabelVisible(false), LABEL_MS);
    return () => clearTimeout(timer);
  }, [isLabelVisible]);

  const toggleMobileProgressLabelVisibility = () => setLabelVisible((isVisible) => !isVisible);

  return (
    <Pressable
      accessibilityRole="progressbar"
      accessibilityLabel={t('nav.progress')}
      aria-valuemin={0}
      aria-valuemax={totalActivities}
      aria-valuenow={completedActivities}
      tabIndex={-1}
      onPress={isWebPlatform ? undefined : toggleMobileProgressLabelVisibility}
      onHoverIn={() => isWebPlatform && setLabelVisible(true)}
      onHoverOut={() => isWebPlatform && setLabelVisible(false)}
      style={styles.touchArea}
    >
      <View onLayout={onLayout} style={[styles.bar, containerStyle]}>
        <ProgressBarFragment
          index={0}
          progress={(completedActivities / totalActivities) * 100}
          containerStyle={styles.track}
          animationDurationInMs={500}
          isProgressLabelVisible={isLabelVisible}
        />
        {isIndicatorVisible && totalActivities > 0 && (
          <PositionIndicator
            size={12}
            easing={Easing.linear}
            fragmentIndex={currentIndex}
            fragmentWidth={width / totalActivities}
            innerColor={colors.primary}
            borderColor={colors.background}
            borderWidth={2}
          />
        )}
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  /** The touch area extends above and below the thin bar without taking up space. */
  touchArea: { flex: 1, paddingVertical: 20, marginVertical: -20 },
  bar: { flexDirection: 'row' },
  track: { flex: 1 },
});
