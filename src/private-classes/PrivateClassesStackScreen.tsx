import { useNavigation } from '@react-navigation/native';
import { PrivateClassProvider } from '@talkvane/private-classes';
import { useQueryClient } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useProfileContext } from '../session';
import {
  alignHeader,
  backButtonOptions,
  createPageStack,
  ModalCloseButton,
  useColors,
} from '../ui';
import { PrivateClassFeedback } from './PrivateClassFeedback';
import { PrivateClassHome } from './PrivateClassHome';
import { PrivateClassTrack } from './PrivateClassTrack';
import { PrivateClassTutorial } from './PrivateClassTutorial';
import { PrivateClassRoute, type PrivateClassesParams } from './routes';

const Stack = createPageStack<PrivateClassesParams>();

/** Screens where students choose a track (a series of private classes) and read their teachers' feedback. */
export const PrivateClassesStackScreen = () => {
  const { t } = useTranslation();
  const root = useNavigation();
  const queryClient = useQueryClient();
  const { contactId } = useProfileContext().profile;
  const { background, onBackground } = useColors();
  const { bottom } = useSafeAreaInsets();
  return (
    <PrivateClassProvider queryClient={queryClient} contactId={contactId}>
      <Stack.Navigator
        screenOptions={{
          ...backButtonOptions,
          title: t('vtapp.studybundle.pc.privateClasses'),
          contentStyle: { backgroundColor: background, paddingBottom: bottom },
          headerTintColor: onBackground,
          headerBackButtonDisplayMode: 'minimal',
        }}
      >
        <Stack.Screen
          name={PrivateClassRoute.HOME}
          component={PrivateClassHome}
          options={{
            ...alignHeader(1200),
            headerLeft: () => <ModalCloseButton onPress={root.goBack} />,
          }}
        />
        <Stack.Screen
          name={PrivateClassRoute.TRACK}
          component={PrivateClassTrack}
          options={alignHeader(1200)}
        />
        <Stack.Screen name={PrivateClassRoute.TUTORIAL} component={PrivateClassTutorial} />
        <Stack.Screen
          name={PrivateClassRoute.FEEDBACK}
          component={PrivateClassFeedback}
          options={({ navigation }) => ({
            title: t('progress.teacherFeedback'),
            // Adds a close button if the feedback was opened from another stack, where it has no Back button.
            ...(navigation.getState().index === 0 && {
              headerLeft: () => <ModalCloseButton onPress={root.goBack} />,
            }),
          })}
        />
      </Stack.Navigator>
    </PrivateClassProvider>
  );
};
