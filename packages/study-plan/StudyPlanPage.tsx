import { StyleSheet, View, type ViewProps } from 'react-native';
import { SparePicture } from '@talkvane/components';
import { StudyPlanConfirmationPage } from './StudyPlanConfirmationPage';
import { StudyPlanLoadingPage } from './StudyPlanLoadingPage';
import { useStudyPlanContext } from './StudyPlanProvider';
import { StudyPlanSelectionPage } from './StudyPlanSelectionPage';

const pages = { StudyPlanSelectionPage, StudyPlanConfirmationPage, StudyPlanLoadingPage };

export const StudyPlanPage = ({ onLayout }: Pick<ViewProps, 'onLayout'>) => {
  const { CurrentComponent } = useStudyPlanContext();
  const Page = pages[CurrentComponent];
  if (CurrentComponent === 'StudyPlanLoadingPage') return <Page />;
  return (
    <View style={styles.page}>
      <Page onLayout={onLayout} />
      <SparePicture source={require('./images/road.png')} groundRatio={1600 / 260} />
    </View>
  );
};

const styles = StyleSheet.create({ page: { flexGrow: 1 } });
