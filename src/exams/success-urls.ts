/** What an exam's page puts into the addresses that it goes to, and so tells the app how it ended. */
export const LearnositySuccessUrl = {
  PLACEMENT_QUIZ: 'placementQuiz',
  MOBILE_SUCCESS: 'mobileSuccess',
  MID_LEVEL_EXAM: 'midLevelExam',
  EXAM_PASSED: 'examPassed',
  GO_TO_REFERRAL: 'goToReferral',
} as const;

type Marker = (typeof LearnositySuccessUrl)[keyof typeof LearnositySuccessUrl];

/** The exam's own address names its marker too, but as a value. */
export const hasEnded = (url: string, marker: Marker) => url.includes(`/${marker}`);

export const hasFlag = (url: string, flag: Marker) => url.includes(`&${flag}`);
