import constate from 'constate';
import { useCallback, useEffect, useMemo, useReducer } from 'react';
import { useLatest, useShallowMemo } from '@talkvane/utils';
import { imageUrlsOf, preloadImage } from '../content/images';
import { FinishLessonAction, type LessonOptions } from './finish';
import { lessonReducer, startLesson } from './lesson';

const noSteps: never[] = [];

/**
 * The state and actions of a lesson. Slides and bookmark are read only on mount, so that a refetch can't move
 * the student to another slide. To play another lesson, the host app changes the player's `key`.
 */
export const useActivity = ({
  slides,
  bookmark,
  finishLesson,
  redirectToReferralPage,
  lessonInfo,
}: LessonOptions) => {
  const [state, dispatch] = useReducer(lessonReducer, undefined, () =>
    startLesson(slides, bookmark),
  );
  const { entries, currentIndex, currentStepIndex, completions, stepsCompletions } = state;
  const { activityVisibility, nextMovement, visit } = state;
  const currentActivity = entries[currentIndex];
  const isCurrentActivityComplete = completions[currentIndex];
  const stepStatuses = stepsCompletions[currentIndex];
  /** The slides from the first render, because the host app may have refetched `slides` since then. */
  const lessonSlides = useMemo(() => entries.slice(0, -1), [entries]);
  const latest = useLatest({ finishLesson, redirectToReferralPage, isCurrentActivityComplete });

  useEffect(() => {
    const next = entries[currentIndex + 1];
    [...imageUrlsOf(entries[currentIndex]), ...(next ? imageUrlsOf(next) : [])].forEach(
      preloadImage,
    );
  }, [entries, currentIndex]);

  const actions = useMemo(() => {
    const slide = currentIndex;
    const hasSteps = !!entries[slide].steps?.length;

    const finish = (action: FinishLessonAction = FinishLessonAction.FINISH) =>
      latest.current.finishLesson?.(action);
    const completeStep = (step: number, isRight = true) =>
      dispatch({ type: 'completeStep', visit, step, isRight });
    const goNextWithoutSteps = () => dispatch({ type: 'hide', visit, movement: 'right' });

    return {
      completeStep,
      completeCurrentStep: (isRight = true) => completeStep(currentStepIndex, isRight),
      completeCurrentActivity: () => dispatch({ type: 'completeActivity', visit }),
      /** Opens the next step that has no right answer yet. If all answers are right, leaves the slide. */
      goNext: () =>
        hasSteps
          ? dispatch({ type: 'goNextStep', visit, step: currentStepIndex })
          : goNextWithoutSteps(),
      goNextWithoutSteps,
      goNextActivity: () => {
        dispatch({ type: 'goNextActivity', visit });
        if (slide === entries.length - 1 && latest.current.isCurrentActivityComplete) finish();
      },
      goPrevWithoutSteps: () => dispatch({ type: 'hide', visit, movement: 'left' }),
      goPrevActivity: () => dispatch({ type: 'goPrevActivity', visit }),
      goToActivityWithIndex: (target = 0, step = 0) =>
        dispatch({ type: 'goTo', slide: target, step }),
      finishLesson: finish,
      redirectToReferralPage: () =>
        latest.current.redirectToReferralPage?.(FinishLessonAction.REFERRAL),
    };
  }, [entries, currentIndex, currentStepIndex, visit, latest]);

  /** Whether a step was answered, right or wrong. */
  const isStepComplete = useCallback((step: number) => !!stepStatuses?.[step], [stepStatuses]);
  const currentSteps = currentActivity.steps ?? noSteps;

  return useShallowMemo({
    ...actions,
    slides: lessonSlides,
    /** The number of slides, without the finish slide. */
    totalSlides: lessonSlides.length,
    currentIndex,
    currentActivity,
    isCurrentActivityComplete,
    currentSteps,
    currentStep: currentSteps[currentStepIndex],
    currentStepIndex,
    visit,
    completions,
    stepsCompletions,
    isStepComplete,
    isCurrentStepComplete: isStepComplete(currentStepIndex),
    totalActivitiesCompleted: completions.filter(Boolean).length,
    currentTotalStepsCompleted: stepStatuses?.filter((status) => status === 1).length ?? 0,
    activityVisibility,
    nextMovement,
    lessonInfo,
  });
};

export const [ActivityProvider, useActivityContext] = constate(useActivity);
