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
 * Whether the exam has ended, because its page has opened a URL with the marker in the path. In the exam's own
 * URL, the marker is only the value of a parameter.
 */
export const hasEnded = (url: string, marker: Marker) => url.includes(`/${marker}`);

export const hasFlag = (url: string, flag: Marker) => url.includes(`&${flag}`);
