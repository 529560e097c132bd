import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { ModalCloseButton } from '../ui';
import { LessonPlayerScreen } from './LessonPlayerScreen';
import { PreviousLessonSlidesScreen } from './PreviousLessonSlidesScreen';
import { ActivitiesRoute, type ActivitiesParams } from './routes';

export const ActivitiesStack = createNativeStackNavigator<ActivitiesParams>();

/** Every lesson and practice activity opens here, above the tabs. */
export const ActivitiesStackScreen = () => (
  <ActivitiesStack.Navigator
    screenOptions={({ navigation }) => ({
      title: '',
      headerLeft: () => <ModalCloseButton onPress={navigation.goBack} />,
      headerShadowVisible: false,
    })}
  >
    <ActivitiesStack.Screen
      name={ActivitiesRoute.PREVIOUS_LESSON_SLIDES}
      component={PreviousLessonSlidesScreen}
    />
    <ActivitiesStack.Screen name={ActivitiesRoute.LESSON_PLAYER} component={LessonPlayerScreen} />
  </ActivitiesStack.Navigator>
);
