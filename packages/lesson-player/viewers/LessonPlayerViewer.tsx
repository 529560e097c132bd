import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { mediaQueryValues, SizeBreakpoint, ThemedText2 } from '../atoms';
import { LessonPlayerArrowButton } from '../navigation/LessonPlayerArrowButton';
import { SlideIndicator } from '../navigation/SlideIndicator';
import { ProgressBarHeader } from '../progress/ProgressBarHeader';
import { useOnLayout } from '../progress/useOnLayout';
import { useColors } from '../provider';
import { useActivityContext } from '../state';
import { CurrentActivity } from './CurrentActivity';
import type { LessonNavHeader } from './types';

const Section = ({ style, children }: PropsWithChildren<{ style: StyleProp<ViewStyle> }>) => (
  <View style={[styles.section, { padding: mediaQueryValues().extraSmall }, style]}>
    {children}
  </View>
);

/** The viewer of course lessons, with ways back and on round the progress. */
export const LessonPlayerViewer = ({ navHeader }: { navHeader?: LessonNavHeader }) => {
  const colors = useColors();
  const [header, onHeaderLayout] = useOnLayout();
  const { totalActivitiesCompleted, totalSlides, goPrevWithoutSteps, goNextWithoutSteps } =
    useActivityContext();
  const isWide = header.width > SizeBreakpoint.MD;

  return (
    <View style={styles.viewer}>
      <ProgressBarHeader
        onLayout={onHeaderLayout}
        containerStyle={styles.band}
        style={styles.header}
      >
        {isWide && !!navHeader?.breadcrumbTitle && (
          <Section style={[styles.side, { borderColor: colors.grayLight }]}>
            <ThemedText2 fontSize={14}>{navHeader.breadcrumbTitle}</ThemedText2>
          </Section>
        )}
        <Section style={styles.centre}>
          <LessonPlayerArrowButton direction="left" onPress={goPrevWithoutSteps} />
          <SlideIndicator
            current={Math.min(totalActivitiesCompleted, totalSlides)}
            total={totalSlides}
          />
          <LessonPlayerArrowButton direction="right" onPress={goNextWithoutSteps} />
        </Section>
      </ProgressBarHeader>
      <CurrentActivity />
    </View>
  );
};

const styles = StyleSheet.create({
  viewer: { flex: 1 },
  band: { paddingVertical: 0 },
  header: { maxWidth: 1140, alignItems: 'center' },
  section: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: '100%' },
  side: { flex: 1, borderLeftWidth: 1, borderRightWidth: 1 },
  centre: { flex: 2, gap: 16 },
});
