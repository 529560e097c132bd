import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { ModalLeftArrowButton } from '../ui';
import { MyCoachScheduleScreen } from './MyCoachScheduleScreen';
import { MyCoachScreen } from './MyCoachScreen';
import { MyCoachRoute, type MyCoachParams } from './routes';

const Stack = createNativeStackNavigator<MyCoachParams>();

export const MyCoachStackScreen = () => (
  <Stack.Navigator
    screenOptions={({ navigation }) => ({
      title: '',
      headerLeft: () => <ModalLeftArrowButton onPress={navigation.goBack} />,
    })}
  >
    <Stack.Screen name={MyCoachRoute.MY_COACH} component={MyCoachScreen} />
    <Stack.Screen name={MyCoachRoute.MY_COACH_SCHEDULE} component={MyCoachScheduleScreen} />
  </Stack.Navigator>
);
