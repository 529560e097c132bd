import { alignHeader, createPageStack, ModalLeftArrowButton } from '../ui';
import { MyCoachScheduleScreen } from './MyCoachScheduleScreen';
import { MyCoachScreen } from './MyCoachScreen';
import { MyCoachRoute, type MyCoachParams } from './routes';

const Stack = createPageStack<MyCoachParams>();

export const MyCoachStackScreen = () => (
  <Stack.Navigator
    screenOptions={({ navigation }) => ({
      headerLeft: () => <ModalLeftArrowButton onPress={navigation.goBack} />,
    })}
  >
    <Stack.Screen
      name={MyCoachRoute.MY_COACH}
      component={MyCoachScreen}
      options={alignHeader(1120)}
    />
    <Stack.Screen name={MyCoachRoute.MY_COACH_SCHEDULE} component={MyCoachScheduleScreen} />
  </Stack.Navigator>
);
