/** The home's sections. The home can only scroll to a section that is wrapped in `MeasuredSection`. */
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
  /** Reports a section's vertical position, so that the home can scroll to the section. */
  updateSectionY: (y: number | undefined, section: string) => void;
  onInactiveTicketActionPress: () => void;
};
