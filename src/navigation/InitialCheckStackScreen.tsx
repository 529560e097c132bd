import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useProfileContext } from '../session';
import { NotThereYetScreen } from './NotThereYetScreen';
import { RootStackScreen } from './RootStackScreen';
import { InitialCheckRoute, type InitialCheckParams } from './routes';

const Stack = createNativeStackNavigator<InitialCheckParams>();

/** Nobody sees the lessons before the placement test has found the level. */
export const InitialCheckStackScreen = () => {
  const { profile } = useProfileContext();
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      {profile?.vtPlacementTestTaken === true ? (
        <Stack.Screen name={InitialCheckRoute.ROOT} component={RootStackScreen} />
      ) : (
        <Stack.Screen name={InitialCheckRoute.PLACEMENT_EXAM_STACK} component={NotThereYetScreen} />
      )}
    </Stack.Navigator>
  );
};
