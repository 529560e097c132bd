export const PlacementExamRoute = {
  PLACEMENT_EXAM_ALERT: 'PlacementExamAlert',
  PLACEMENT_EXAM: 'PlacementExam',
  STUDY_PLAN_SELECTION_SCREEN: 'StudyPlanSelectionScreen',
} as const;

export type PlacementExamParams = {
  PlacementExamAlert: undefined;
  PlacementExam: undefined;
  StudyPlanSelectionScreen: undefined;
};
