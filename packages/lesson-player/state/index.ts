export {
  type ActivityCompletionEvent,
  type LessonCompletionEvent,
  type LessonEvent,
  type SlideChangedEvent,
} from './events';
export {
  FinishLessonAction,
  NextLessonButtonType,
  type LessonInfo,
  type LessonOptions,
} from './finish';
export { LessonSettingsProvider, useLessonSettings } from './settings';
export { ActivityProvider, useActivity, useActivityContext } from './useActivity';
export { useCompleteOnShow } from './useCompleteOnShow';
export { useStepTimeout } from './useStepTimeout';
