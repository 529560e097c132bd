export { StudyPlanPage } from './StudyPlanPage';
export { StudyPlanProvider, useStudyPlanContext } from './StudyPlanProvider';
