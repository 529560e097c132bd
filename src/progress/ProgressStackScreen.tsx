import { useTranslation } from 'react-i18next';
import { HOME_WIDTH } from '../ui/width';
import { alignHeader, backButtonOptions, createPageStack } from '../ui';
import { CertificatesScreen } from './certificates/CertificatesScreen';
import { TeacherFeedbackScreen } from './feedback/TeacherFeedbackScreen';
import { ProgressTabsScreen } from './ProgressTabsScreen';
import { ProgressRoute, type ProgressParams } from './routes';
import { useIsWide } from './width';

const Stack = createPageStack<ProgressParams>();

/** The student's progress, certificates, and feedback from teachers. */
export const ProgressStackScreen = () => {
  const { t } = useTranslation();
  const isWide = useIsWide();
  return (
    <Stack.Navigator>
      <Stack.Screen
        name={ProgressRoute.PROGRESS_TABS}
        component={ProgressTabsScreen}
        options={{ ...(isWide && alignHeader(HOME_WIDTH)), title: t('pageHeading.profile') }}
      />
      <Stack.Screen
        name={ProgressRoute.TEACHER_FEEDBACK}
        component={TeacherFeedbackScreen}
        options={{ ...backButtonOptions, title: t('progress.teacherFeedback') }}
      />
      <Stack.Screen
        name={ProgressRoute.CERTIFICATE_ACTION}
        component={CertificatesScreen}
        options={{ ...backButtonOptions, title: t('vtapp.certificates.certificateLevel') }}
      />
    </Stack.Navigator>
  );
};
