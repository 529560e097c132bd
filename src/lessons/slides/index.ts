export { LessonSlideType, LessonSlideTypeTitle, type SlideLesson } from './lesson';
export { LessonPlayer } from './player/LessonPlayer';
