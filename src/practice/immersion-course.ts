import type { CourseStatusType } from '../lessons/course-status';

/** A practice activity from the course service. */
export type ImmersionCourse = {
  id: number | string;
  title: string;
  description?: string;
  img?: string;
  status: CourseStatusType;
  /** The provider's id of the activity. */
  mediaData?: string;
  url?: string;
};

export const CourseContentType = {
  VIDEOS: 'VIDEOS',
  DAILY_NEWS: 'DAILY_NEWS',
  AUDIO_BYTES: 'AUDIO_BYTES',
  TEST_PREP: 'TEST_PREP',
  IDIOMS: 'IDIOMS',
  PRONUNCIATIONS: 'PRONUNCIATIONS',
  INDUSTRY_CONTENT: 'INDUSTRY',
} as const;
export type CourseContentType = (typeof CourseContentType)[keyof typeof CourseContentType];

export const ImmersionCarouselSort = { RECENT: 'RECENT', SEQUENCE: 'SEQUENCE' } as const;
export type ImmersionCarouselSort = keyof typeof ImmersionCarouselSort;

export enum PersonCourseStatusEnum {
  INCOMPLETE = 1,
  COMPLETE = 2,
}
