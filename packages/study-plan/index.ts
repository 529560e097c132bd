export { StudyPlanPage } from './StudyPlanPage';
export { StudyPlanProvider } from './StudyPlanProvider';
