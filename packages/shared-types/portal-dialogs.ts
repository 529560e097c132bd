import { stringEnum, type ValueOf } from './string-enum';

/** The dialogs of the HR portal's license assignment. */
export const VisibleModalAssignReassignLicense = stringEnum(
  'ASSIGN_REASSIGN_LICENSE',
  'ASSIGN_REASSIGN_LICENSE_SUCCESS',
);
export type VisibleModalAssignReassignLicense = ValueOf<typeof VisibleModalAssignReassignLicense>;

/** The dialogs of the HR portal's study-plan view. */
export const VisibleModalStudyPlans = stringEnum(
  'CHANGE_STUDY_PLAN',
  'CHANGE_STUDY_PLAN_SUCCESS',
  'UNDO_STUDY_PLAN',
);
export type VisibleModalStudyPlans = ValueOf<typeof VisibleModalStudyPlans>;
