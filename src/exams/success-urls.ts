/** Markers in the URLs that an exam's page opens. They tell the app that the exam has ended, and how. */
export const LearnositySuccessUrl = {
  PLACEMENT_QUIZ: 'placementQuiz',
  MOBILE_SUCCESS: 'mobileSuccess',
  MID_LEVEL_EXAM: 'midLevelExam',
  EXAM_PASSED: 'examPassed',
  GO_TO_REFERRAL: 'goToReferral',
} as const;

type Marker = (typeof LearnositySuccessUrl)[keyof typeof LearnositySuccessUrl];

/**
 * Whether the URL's path contains the marker. The slash excludes the exam's own URL, in which the marker is
 * the value of a parameter.
 */
export const hasEnded = (url: string, marker: Marker) => url.includes(`/${marker}`);

export const hasFlag = (url: string, flag: Marker) => url.includes(`&${flag}`);
