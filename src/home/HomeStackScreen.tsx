import { useTranslation } from 'react-i18next';
import { withProviders } from '../navigation/withProviders';
import { PlatformTour } from '../platform-tour';
import { IndustryContentProvider } from '../practice/industry/IndustryContentProvider';
import { IndustrySelectorScreen } from '../practice/industry/IndustrySelectorScreen';
import { alignHeader, createPageStack, ModalLeftArrowButton } from '../ui';
import { HomeScreen } from './HomeScreen';
import { HomeRoute, type HomeParams } from './routes';

const Stack = createPageStack<HomeParams>();

export const HomeStackScreen = withProviders([IndustryContentProvider], () => {
  const { t } = useTranslation();
  return (
    <Stack.Navigator
      screenOptions={({ navigation }) => ({
        headerLeft: () => <ModalLeftArrowButton onPress={navigation.goBack} />,
      })}
    >
      <Stack.Screen name={HomeRoute.HOME} component={HomeScreen} options={{ headerShown: false }} />
      <Stack.Screen name={HomeRoute.INDUSTRY_SELECTOR} component={IndustrySelectorScreen} />
      <Stack.Screen
        name={HomeRoute.PLATFORM_TOUR}
        component={PlatformTour}
        options={{ ...alignHeader(1160), title: t('pageLinks.onboarding') }}
      />
    </Stack.Navigator>
  );
});
