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

/** A practice item of the home screen's carousels, and how its progress gets back there. */
type PracticeParams = { item: PracticeItem; reportActivityProgress?: ReportActivityProgress };

/** Each screen's owner names its records here as soon as they have a type. */
export type ActivitiesParams = {
  Lesson: { item: CourseLesson };
  PreviousLessonSlides: {
    /** Each with its kind as its title. */
    lessonPreviousSlides: { slide: number; title: string }[];
    currentSlide: number;
    bookmark: number;
    changeSlide: (index: number) => void;
  };
  LessonHelper: undefined;
  Idioms: PracticeParams;
  Pronunciation: {
    item?: PracticeItem;
    /** The speech-scoring service tells how it went to who has the token and the start in seconds. */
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
    /** Missing after a reload, until the list below has its articles again. */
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
    /** A reload doesn't open it again. */
    isFinished?: boolean;
  };
  UnitIndex: undefined;
  ActivityPlayerHelper: { viewerType: string };
  PrivateClassesLessons: undefined;
};
