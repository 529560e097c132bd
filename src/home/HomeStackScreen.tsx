import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { NotThereYetScreen } from '../navigation/NotThereYetScreen';
import { HomeScreen } from './HomeScreen';
import { HomeRoute, type HomeParams } from './routes';

const Stack = createNativeStackNavigator<HomeParams>();

export const HomeStackScreen = () => (
  <Stack.Navigator>
    <Stack.Screen name={HomeRoute.HOME} component={HomeScreen} options={{ headerShown: false }} />
    <Stack.Screen name={HomeRoute.INDUSTRY_SELECTOR} component={NotThereYetScreen} />
    <Stack.Screen name={HomeRoute.PLATFORM_TOUR} component={NotThereYetScreen} />
  </Stack.Navigator>
);
