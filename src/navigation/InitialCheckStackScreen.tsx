import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useProfileContext } from '../session';
import { lazyScreen } from './lazyScreen';
import { RootStackScreen } from './RootStackScreen';
import { InitialCheckRoute, type InitialCheckParams } from './routes';

const PlacementExamStackScreen = lazyScreen(() =>
  import('../exams/placement/PlacementExamStackScreen').then(
    (module) => module.PlacementExamStackScreen,
  ),
);

const Stack = createNativeStackNavigator<InitialCheckParams>();

/** New students take the placement test first, because their lessons depend on its result. */
export const InitialCheckStackScreen = () => {
  const { profile } = useProfileContext();
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      {profile?.vtPlacementTestTaken === true ? (
        <Stack.Screen name={InitialCheckRoute.ROOT} component={RootStackScreen} />
      ) : (
        <Stack.Screen
          name={InitialCheckRoute.PLACEMENT_EXAM_STACK}
          component={PlacementExamStackScreen}
        />
      )}
    </Stack.Navigator>
  );
};
