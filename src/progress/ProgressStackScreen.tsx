import { useTranslation } from 'react-i18next';
import { HOME_WIDTH } from '../ui/width';
import { createPageStack, headerOver, ModalLeftArrowButton } from '../ui';
import { CertificatesScreen } from './certificates/CertificatesScreen';
import { TeacherFeedbackScreen } from './feedback/TeacherFeedbackScreen';
import { ProgressTabsScreen } from './ProgressTabsScreen';
import { ProgressRoute, type ProgressParams } from './routes';
import { useIsWide } from './width';

const Stack = createPageStack<ProgressParams>();

export { ProgressAhead } from './ProgressAhead';

/** What the student has reached, and what teachers say to it. */
export const ProgressStackScreen = () => {
  const { t } = useTranslation();
  const isWide = useIsWide();
  return (
    <Stack.Navigator
      screenOptions={({ navigation }) => ({
        headerLeft: () => <ModalLeftArrowButton onPress={navigation.goBack} />,
      })}
    >
      <Stack.Screen
        name={ProgressRoute.PROGRESS_TABS}
        component={ProgressTabsScreen}
        options={{
          ...(isWide && headerOver(HOME_WIDTH)),
          title: t('pageHeading.profile'),
          headerLeft: undefined,
        }}
      />
      <Stack.Screen
        name={ProgressRoute.TEACHER_FEEDBACK}
        component={TeacherFeedbackScreen}
        options={{ title: t('progress.teacherFeedback') }}
      />
      <Stack.Screen
        name={ProgressRoute.CERTIFICATE_ACTION}
        component={CertificatesScreen}
        options={{ title: t('vtapp.certificates.certificateLevel') }}
      />
    </Stack.Navigator>
  );
};
