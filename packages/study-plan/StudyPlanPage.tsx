import type { ViewProps } from 'react-native';
import { StudyPlanConfirmationPage } from './StudyPlanConfirmationPage';
import { StudyPlanLoadingPage } from './StudyPlanLoadingPage';
import { useStudyPlanContext } from './StudyPlanProvider';
import { StudyPlanSelectionPage } from './StudyPlanSelectionPage';

const pages = { StudyPlanSelectionPage, StudyPlanConfirmationPage, StudyPlanLoadingPage };

export const StudyPlanPage = ({ onLayout }: Pick<ViewProps, 'onLayout'>) => {
  const Page = pages[useStudyPlanContext().CurrentComponent];
  return <Page onLayout={onLayout} />;
};
