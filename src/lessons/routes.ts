import type { Article, PracticeItem } from '../practice/activities/content';
import type { ReportActivityProgress } from '../practice/activities/useTimeOnTask';
import type { CourseLesson } from './course-lesson';

export const ActivitiesRoute = {
  LESSON: 'Lesson',
  PREVIOUS_LESSON_SLIDES: 'PreviousLessonSlides',
  LESSON_HELPER: 'LessonHelper',
  IDIOMS: 'Idioms',
  PRONUNCIATION: 'Pronunciation',
  DAILY_NEWS: 'DailyNews',
  DAILY_NEWS_ARTICLE: 'DailyNewsArticle',
  ISC_PLAYER: 'ISCPlayer',
  LESSON_PLAYER: 'LessonPlayer',
  UNIT_INDEX: 'UnitIndex',
  ACTIVITY_PLAYER_HELPER: 'ActivityPlayerHelper',
  PRIVATE_CLASSES_LESSONS: 'PrivateClassesLessons',
} as const;

/** A practice item, and a callback that reports the student's progress to the home's carousels. */
type PracticeParams = { item: PracticeItem; reportActivityProgress?: ReportActivityProgress };

export type ActivitiesParams = {
  Lesson: { item: CourseLesson };
  PreviousLessonSlides: {
    /** `title` is the name of the slide's type, such as "Multiple Choice". */
    lessonPreviousSlides: { slide: number; title: string }[];
    currentSlide: number;
    bookmark: number;
    changeSlide: (index: number) => void;
  };
  LessonHelper: undefined;
  Idioms: PracticeParams;
  Pronunciation: {
    item?: PracticeItem;
    /** The speech-scoring service identifies the practice by its token and its start time in seconds. */
    reportActivityProgress?: (
      token: string | undefined,
      sessionStart: number,
      isOver: boolean,
    ) => unknown;
  };
  DailyNews: PracticeParams;
  DailyNewsArticle: {
    article: Article;
    index: number;
    sharedName?: string;
    /** Marks the article as read. Missing after a reload, until the list of articles has loaded. */
    finishArticleOnIndex?: (index: number) => void;
  };
  ISCPlayer: {
    item: { id: number | string; title?: string; mediaData?: string; status?: string };
    reportActivityProgress?: (completed: boolean, seconds?: number) => unknown;
    viewerType?: string;
    isFinished?: boolean;
  };
  LessonPlayer: {
    item: CourseLesson;
    showUnitIndexButton?: boolean;
    breadcrumb?: string;
    refetchLessons?: () => unknown;
    /** Set when the lesson is completed, so that a reload doesn't open it again. */
    isFinished?: boolean;
  };
  UnitIndex: undefined;
  ActivityPlayerHelper: { viewerType: string };
  PrivateClassesLessons: undefined;
};
