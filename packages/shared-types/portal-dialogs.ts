import { sameNames, type ValueOf } from './table';

/** The dialog that the HR portal's licence assignment shows. */
export const VisibleModalAssignReassignLicense = sameNames(
  'ASSIGN_REASSIGN_LICENSE',
  'ASSIGN_REASSIGN_LICENSE_SUCCESS',
);
export type VisibleModalAssignReassignLicense = ValueOf<typeof VisibleModalAssignReassignLicense>;

/** The dialog that the HR portal's study-plan view shows. */
export const VisibleModalStudyPlans = sameNames(
  'CHANGE_STUDY_PLAN',
  'CHANGE_STUDY_PLAN_SUCCESS',
  'UNDO_STUDY_PLAN',
);
export type VisibleModalStudyPlans = ValueOf<typeof VisibleModalStudyPlans>;
