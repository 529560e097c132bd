export const FeedbackRequestTypeName = {
  ASK_A_TEACHER: 'ASK_A_TEACHER',
  WRITING_FEEDBACK: 'WRITING_FEEDBACK',
  LIVE_CLASS_FEEDBACK: 'LIVE_CLASS_FEEDBACK',
  LEVEL_TEST_FEEDBACK: 'LEVEL_TEST_FEEDBACK',
  MID_LEVEL_TEST_FEEDBACK: 'MID_LEVEL_TEST_FEEDBACK',
} as const;

/** The request types, as the server names them. */
export const FeedbackRequestTypeText = {
  ASK_A_TEACHER: 'Ask a Teacher',
  WRITING_FEEDBACK: 'Writing Feedback',
  LIVE_CLASS_FEEDBACK: 'Live Class Feedback',
  LEVEL_TEST_FEEDBACK: 'Level Test Feedback',
  MID_LEVEL_TEST_FEEDBACK: 'Mid-Level Test Feedback',
} as const;

export const feedbackRequestTypeTranslationKey: Partial<Record<string, string>> = {
  [FeedbackRequestTypeText.ASK_A_TEACHER]: 'feedbackRequestType.ASK_A_TEACHER',
  [FeedbackRequestTypeText.WRITING_FEEDBACK]: 'feedbackRequestType.WRITING_FEEDBACK',
  [FeedbackRequestTypeText.LIVE_CLASS_FEEDBACK]: 'feedbackRequestType.LIVE_CLASS_FEEDBACK',
  [FeedbackRequestTypeText.LEVEL_TEST_FEEDBACK]: 'feedbackRequestType.LEVEL_TEST_FEEDBACK',
  [FeedbackRequestTypeText.MID_LEVEL_TEST_FEEDBACK]: 'feedbackRequestType.MID_LEVEL_TEST_FEEDBACK',
};
