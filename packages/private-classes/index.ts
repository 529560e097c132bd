export { useGetSelectedPrivateClassTrack, usePrivateClassLessons } from '@talkvane/hooks';
export { PrivateClassProvider, usePrivateClassContext } from './data/PrivateClassProvider';
export { PCHome } from './home/PCHome';
export {
  PCHomeLessonList,
  PCLessonList,
  PCLessonSelectorList,
  PCTrackLessonList,
} from './lessons/PCLessonList';
export { PCReceivedFeedback } from './PCReceivedFeedback';
export { PCTutorialContent } from './PCTutorialContent';
export { PCTrack } from './track/PCTrack';
