export { LessonSlideType, LessonSlideTypeTitle, type SlideLesson } from './lesson';
export { LessonPlayer, type LessonPlayerProps } from './player/LessonPlayer';
