/** Names of the home's sections. Four of them report their position and can be scrolled to. */
export const HomeSectionType = {
  LEVEL: 'level-progress',
  LEVEL_EXAM_READY: 'level-exam-ready',
  LIVECLASS: 'liveclass',
  PRIVATECLASS: 'privateclass',
  LIVECLASSSCHEDULE: 'liveclassschedule',
  LESSON: 'lesson',
  PRONUNCIATIONS: 'pronunciations',
  NEWS: 'news',
  IDIOMS: 'idioms',
  VIDEOS: 'videos',
  BUSINESS_VIDEOS: 'business-videos',
  INDUSTRY: 'industry-content',
  REFERRAL: 'referral',
  ONBOARDING: 'onboarding',
  MYCOACH: 'my-coach',
  LFA_LOGO: 'lfa-logo',
  LC_ONBOARDING: 'lc-onboarding',
} as const;
export type HomeSectionType = (typeof HomeSectionType)[keyof typeof HomeSectionType];

/** The props that the home passes to every section. */
export type HomeSectionProps = {
  /** Each section must call this on every layout of its outermost view. */
  updateSectionY: (y: number | undefined, section: string) => void;
  onInactiveTicketActionPress: () => void;
};
