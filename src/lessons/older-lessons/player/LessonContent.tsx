import { Loading } from '@talkvane/components';
import { playHaptic } from '@talkvane/platform';
import { pageColumn, usePaperTheme } from '@talkvane/themes';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Progress, useSuccessEffect } from '../../../ui/activity';
import type { CompleteSlide, SlideLesson } from '../lesson';
import { SlideSelector } from '../SlideSelector';
import { ContinueButtonType } from './continue-button-type';
import { SlideAnimator } from './SlideAnimator';

type Props = {
  lesson: SlideLesson | null;
  currentSlideIndex: number;
  /** Index of the furthest slide reached. */
  bookmarkedSlide: number;
  visit: number;
  loading: boolean;
  goToNextSlide: () => void;
};

/** The progress bar, the slide, and the Continue button once the slide is completed. */
export const LessonContent = ({
  lesson,
  currentSlideIndex,
  bookmarkedSlide,
  visit,
  loading,
  goToNextSlide,
}: Props) => {
  const { colors } = usePaperTheme();
  const { playSuccess } = useSuccessEffect();
  const [button, setButton] = useState({ visit, type: ContinueButtonType.NONE });
  const isDone = button.visit === visit && button.type !== ContinueButtonType.NONE;

  if (loading) return <Loading size="large" color={colors.primary} style={styles.page} />;

  const slides = lesson?.slides ?? [];
  const isLast = currentSlideIndex === slides.length - 1;
  const continueLesson = () => {
    setButton({ visit, type: ContinueButtonType.NONE });
    goToNextSlide();
  };
  const completeSlide: CompleteSlide = (simple = false, skip = false) => {
    if (skip) return continueLesson();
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
        current={currentSlideIndex + 1}
        progressBarCurrent={bookmarkedSlide + 1}
        total={slides.length}
        style={styles.progress}
      />
      <SlideAnimator
        visit={visit}
        nextSlide={continueLesson}
        isAnimated={!isLast}
        buttonState={button.visit === visit ? button.type : ContinueButtonType.NONE}
        buttonTitle={isLast ? 'Finish' : undefined}
      >
        <SlideSelector
          // Remounts the slide whenever it is shown again, so that it starts without answers.
          key={visit}
          lesson={lesson}
          slide={slides[currentSlideIndex]}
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
