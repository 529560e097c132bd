/**
 * Who adds what, by folder:
 * - `provider`: what the host sets; colours, fonts, services and events
 * - `state`: the rules of a lesson and the contexts that activities read
 * - `content`: from the content service's records to slides
 * - `pieces`: sizes, texts, buttons and keys
 * - `viewers`: the two layouts round a slide, and the slide's way in and out
 * - `progress`: bars and position indicators in the viewers' header
 * - `navigation`: lesson index, top bar, arrows and counter
 * - `frame`: the page of template activities, translatable texts
 * - `sound`: one clip at a time, and the bar that plays it
 * - `karaoke`: texts that are marked as their sound plays
 * - `choices`: the possible answers of a step, judged and marked
 * - `activities`: a component for each type of slide, listed in `by-type.ts`
 * - `dialogs`: questions to a teacher and reports of a problem
 * - `finish`: the slide at the end of every lesson
 */
export {
  Languages,
  LessonPlayerProvider,
  useColors,
  useFont,
  useLessonContext,
  type ColorsType,
  type FontsType,
  type LessonPlayerConfig,
  type StudentInfo,
} from './provider';
export {
  FinishLessonAction,
  NextLessonButtonType,
  type ActivityCompletionEvent,
  type LessonCompletionEvent,
  type LessonInfo,
  type SlideChangedEvent,
} from './state';
export { LessonPlayer } from './LessonPlayer';
export { SlideBoundary } from './viewers/SlideBoundary';
export { PlayerViewerType, type LessonNavHeader } from './viewers/types';
export { ContinueButton, Icon, Instruction } from './pieces';
export { VerdictMark } from './choices';
export { NavbarIconButton } from './navigation/NavbarIconButton';
export { ProgressBar } from './progress/ProgressBar';
export { ProgressBarFragment } from './progress/ProgressBarFragment';
export { ProgressBarHeader } from './progress/ProgressBarHeader';
export {
  formatActivityData,
  getUserAgent,
  type ActivityContentRecord,
} from './content/formatActivityData';
export { Cheer } from './finish/Cheer';
export { type ActivitySlide } from './content/slide';
export { AskATeacher } from './dialogs';
export { ActivityContextTest } from './content/ActivityContextTest';
export { formatMillisecondsToAudioTime, useSound, type SoundControls } from './sound';
export { Slider } from './sound/Slider';
