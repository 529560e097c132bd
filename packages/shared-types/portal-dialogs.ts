import { sameNames, type ValueOf } from './table';

/** The dialogs of the HR portal's license assignment. */
export const VisibleModalAssignReassignLicense = sameNames(
  'ASSIGN_REASSIGN_LICENSE',
  'ASSIGN_REASSIGN_LICENSE_SUCCESS',
);
export type VisibleModalAssignReassignLicense = ValueOf<typeof VisibleModalAssignReassignLicense>;

/** The dialogs of the HR portal's study-plan view. */
export const VisibleModalStudyPlans = sameNames(
  'CHANGE_STUDY_PLAN',
  'CHANGE_STUDY_PLAN_SUCCESS',
  'UNDO_STUDY_PLAN',
);
export type VisibleModalStudyPlans = ValueOf<typeof VisibleModalStudyPlans>;
