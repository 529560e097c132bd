import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { tapGuardLayout } from '@talkvane/components';
import { lazyCard, lazyScreen } from '../navigation/lazyScreen';
import { useLFAEnabled } from '../signup/useLFAEnabled';
import { LoadingScreen, ModalCloseButton, WebViewScreen } from '../ui';
import { LoginScreen } from './LoginScreen';
import { LoginRoute, type LoginParams } from './routes';

const LandingPageScreen = lazyScreen(
  () => import('./LandingPageScreen').then((module) => module.LandingPageScreen),
  <LoadingScreen />,
);
const LoginErrorScreen = lazyCard(() =>
  import('./help/LoginErrorScreen').then((module) => module.LoginErrorScreen),
);
const LoginHelpScreen = lazyCard(() =>
  import('./help/LoginHelpScreen').then((module) => module.LoginHelpScreen),
);
const ResetPasswordScreen = lazyCard(() =>
  import('./ResetPasswordScreen').then((module) => module.ResetPasswordScreen),
);

/** Options for a screen that shows a card, with the previous screen dimmed behind it. */
const modalCardOptions: NativeStackNavigationOptions = {
  headerShown: false,
  presentation: 'containedTransparentModal',
  contentStyle: { backgroundColor: 'rgba(38, 36, 36, 0.781)' },
};

const Stack = createNativeStackNavigator<LoginParams>();

/** The screens for signed-out students. */
export const LoginStackScreen = () => {
  const { lfaEnabled } = useLFAEnabled();
  return (
    <Stack.Navigator
      layout={tapGuardLayout}
      // The stack only reads `initialRouteName` when it mounts. If `lfaEnabled` changes later, visitors stay on
      // their page.
      initialRouteName={lfaEnabled ? LoginRoute.LANDING_PAGE : LoginRoute.LOGIN}
      screenOptions={({ navigation }) => ({
        title: '',
        presentation: 'modal',
        headerLeft: () => <ModalCloseButton onPress={navigation.goBack} />,
      })}
    >
      <Stack.Screen
        name={LoginRoute.LANDING_PAGE}
        component={LandingPageScreen}
        options={{ presentation: 'card', headerShown: false }}
      />
      <Stack.Screen
        name={LoginRoute.LOGIN}
        component={LoginScreen}
        options={{ presentation: 'card', headerShown: false }}
      />
      <Stack.Screen name={LoginRoute.WEB_VIEW} component={WebViewScreen} />
      <Stack.Screen
        name={LoginRoute.RESET_PASSWORD}
        component={ResetPasswordScreen}
        options={modalCardOptions}
      />
      <Stack.Screen
        name={LoginRoute.LOGIN_ERROR}
        component={LoginErrorScreen}
        options={modalCardOptions}
      />
      <Stack.Screen
        name={LoginRoute.LOGIN_HELP}
        component={LoginHelpScreen}
        options={modalCardOptions}
      />
    </Stack.Navigator>
  );
};
