import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { NotThereYetScreen } from '../navigation/NotThereYetScreen';
import { withProviders } from '../navigation/withProviders';
import { IndustryContentProvider } from '../practice/industry/IndustryContentProvider';
import { IndustrySelectorScreen } from '../practice/industry/IndustrySelectorScreen';
import { HomeScreen } from './HomeScreen';
import { HomeRoute, type HomeParams } from './routes';

const Stack = createNativeStackNavigator<HomeParams>();

export const HomeStackScreen = withProviders([IndustryContentProvider], () => (
  <Stack.Navigator>
    <Stack.Screen name={HomeRoute.HOME} component={HomeScreen} options={{ headerShown: false }} />
    <Stack.Screen name={HomeRoute.INDUSTRY_SELECTOR} component={IndustrySelectorScreen} />
    <Stack.Screen name={HomeRoute.PLATFORM_TOUR} component={NotThereYetScreen} />
  </Stack.Navigator>
));
