/**
 * The folders:
 * - `provider`: the host app's configuration, colors, fonts, services and events
 * - `state`: the lesson's state, and the contexts that activities read
 * - `content`: converts the content service's records into slides
 * - `pieces`: sizes, texts, buttons and animations that all other folders use
 * - `viewers`: the two layouts around a slide, and the transitions between slides
 * - `progress`: bars and position indicators in the viewers' header
 * - `navigation`: lesson index, top bar, arrows and counter
 * - `frame`: the page layout of template activities, translatable texts
 * - `sound`: playback and audio players
 * - `karaoke`: texts that are highlighted while their sound plays
 * - `choices`: the answer options of a step, checked and marked
 * - `activities`: a component for each type of slide, listed in `by-type.ts`
 * - `dialogs`: questions to a teacher and problem reports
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
