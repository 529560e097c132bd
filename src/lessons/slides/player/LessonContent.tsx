import { Loading } from '@talkvane/components';
import { playHaptic } from '@talkvane/platform';
import { pageColumn, useToolkitTheme } from '@talkvane/themes';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Progress, useSuccessEffect } from '../../../ui/activity';
import type { CompleteSlide, SlideLesson } from '../lesson';
import { SlideSelector } from '../SlideSelector';
import { ContinueButtonType } from './continue-button-type';
import type { Place } from './place';
import { SlideAnimator } from './SlideAnimator';

type Props = {
  lesson: SlideLesson | null;
  place: Place;
  loading: boolean;
  goToNextSlide: () => void;
};

/** The progress line, the slide, and the way on that the slide has earned. */
export const LessonContent = ({ lesson, place, loading, goToNextSlide }: Props) => {
  const { colors } = useToolkitTheme();
  const { playSuccess } = useSuccessEffect();
  const { index, furthest, visit } = place;
  const [button, setButton] = useState({ visit, type: ContinueButtonType.NONE });
  const isDone = button.visit === visit && button.type !== ContinueButtonType.NONE;

  if (loading) return <Loading size="large" color={colors.primary} style={styles.page} />;

  const slides = lesson?.slides ?? [];
  const isLast = index === slides.length - 1;
  const goOn = () => {
    setButton({ visit, type: ContinueButtonType.NONE });
    goToNextSlide();
  };
  const completeSlide: CompleteSlide = (simple = false, skip = false) => {
    if (skip) return goOn();
    if (isDone) return;
    if (!simple) {
      playHaptic('success');
      playSuccess();
    }
    setButton({ visit, type: simple ? ContinueButtonType.SIMPLE : ContinueButtonType.FULL });
  };

  return (
    <View style={styles.page}>
      <Progress
        current={index + 1}
        progressBarCurrent={furthest + 1}
        total={slides.length}
        style={styles.progress}
      />
      <SlideAnimator
        visit={visit}
        nextSlide={goOn}
        isAnimated={!isLast}
        buttonState={button.visit === visit ? button.type : ContinueButtonType.NONE}
        buttonTitle={isLast ? 'Finish' : undefined}
      >
        <SlideSelector
          // Each visit begins without answers, also when the next slide is of the same kind.
          key={visit}
          lesson={lesson}
          slide={slides[index]}
          onSlideComplete={completeSlide}
        />
      </SlideAnimator>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  progress: { ...pageColumn, padding: 15, paddingBottom: 5 },
});
