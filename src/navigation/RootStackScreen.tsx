import { LessonPlayer } from '@talkvane/lesson-player';
import { lazyPart } from '@talkvane/utils';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useAwardSound } from '../gamification/awards/useToast';
import { PushNotificationProvider } from '../notifications/PushNotificationProvider';
import { useHandleNotifications } from '../notifications/useHandleNotifications';
import { useRegisterNotifications } from '../notifications/useRegisterNotifications';
import { PlatformTour } from '../platform-tour';
import { tools } from '../tools/tools';
import { ToolsStackScreen } from '../tools/ToolsStackScreen';
import { createPageStack, ModalCloseButton, ModalLeftArrowButton, WebViewScreen } from '../ui';
import { useUnsentWork } from '../unsent/useUnsentWork';
import { lazyScreen, lazyStack } from './lazyScreen';
import { RootRoute, type RootParams } from './routes';
import { screenLayout } from './ScreenFailed';
import { otherTabs, TabScreen } from './TabScreen';
import { useFetchAhead } from './useFetchAhead';
import { useSoftReturn } from './useSoftReturn';
import { withProviders } from './withProviders';

const ActivitiesStackScreen = lazyStack(() =>
  import('../lessons/ActivitiesStackScreen').then((module) => module.ActivitiesStackScreen),
);
const LessonsAhead = lazyPart(() =>
  import('../lessons/ActivitiesStackScreen').then((module) => module.LessonsAhead),
);
const NotificationsStackScreen = lazyStack(() =>
  import('../notifications/detail/NotificationsStackScreen').then(
    (module) => module.NotificationsStackScreen,
  ),
);
const ToastDetailScreen = lazyScreen(() =>
  import('../gamification/awards/ToastDetailScreen').then((module) => module.ToastDetailScreen),
);
const GamificationRulesScreen = lazyScreen(() =>
  import('../gamification/rules/GamificationRulesScreen').then(
    (module) => module.GamificationRulesScreen,
  ),
);

const ChatBotScreen = lazyScreen(() =>
  import('../chat/ChatBotScreen').then((module) => module.ChatBotScreen),
);

const PrivateClassesStackScreen = lazyStack(() =>
  import('../private-classes/PrivateClassesStackScreen').then(
    (module) => module.PrivateClassesStackScreen,
  ),
);
const MyCoachStackScreen = lazyStack(() =>
  import('../my-coach/MyCoachStackScreen').then((module) => module.MyCoachStackScreen),
);
const CertificatesScreen = lazyScreen(() =>
  import('../progress/certificates/CertificatesScreen').then((module) => module.CertificatesScreen),
);
const EolExamScreen = lazyScreen(() =>
  import('../exams/EolExamScreen').then((module) => module.EolExamScreen),
);
const MidLevelExamScreen = lazyScreen(() =>
  import('../exams/MidLevelExamScreen').then((module) => module.MidLevelExamScreen),
);

const LiveClassesStackScreen = lazyStack(() =>
  import('../live-classes/teacher-type/LiveClassesStackScreen').then(
    (module) => module.LiveClassesStackScreen,
  ),
);

const Stack = createPageStack<RootParams>();
const bare = { headerShown: false };

/** What a student can open with a press or two, the most visited ones first. */
const openedNext = [
  ActivitiesStackScreen,
  LessonPlayer,
  ...otherTabs,
  NotificationsStackScreen,
  ChatBotScreen,
  PrivateClassesStackScreen,
  LiveClassesStackScreen,
  PlatformTour,
  ...tools.map(({ screen }) => screen),
  GamificationRulesScreen,
  ToastDetailScreen,
  MyCoachStackScreen,
];

// One element for good: what is awaited beside the tabs draws none of them again.
const tabScreen = <TabScreen />;

/** The tabs lie below everything, so they are there to open pushes all the time. */
const Tabs = () => {
  useHandleNotifications();
  useRegisterNotifications();
  useUnsentWork();
  useAwardSound();
  const isAllFetched = useFetchAhead(openedNext);
  return (
    <>
      <View style={useSoftReturn()}>{tabScreen}</View>
      {isAllFetched && <LessonsAhead />}
    </>
  );
};

/** The next push opens also when the notification itself never showed. */
const letNextPushIn = (detail: RootParams['Notification']) => {
  if (detail && 'params' in detail) detail.params?.clearNotification?.();
};

/** The signed-in app: the tabs, and above them all that covers the whole screen. */
export const RootStackScreen = withProviders([PushNotificationProvider], () => {
  const { t } = useTranslation();
  return (
    <Stack.Navigator screenLayout={screenLayout}>
      <Stack.Screen name={RootRoute.TAB} component={Tabs} options={bare} />
      <Stack.Screen name={RootRoute.WEB_VIEW} component={WebViewScreen} />
      <Stack.Screen
        name={RootRoute.GAME_RULES}
        component={GamificationRulesScreen}
        options={({ navigation }) => ({
          title: t('pageLinks.gameRules'),
          headerLeft: () => <ModalCloseButton onPress={navigation.goBack} />,
        })}
      />
      <Stack.Screen
        name={RootRoute.CHAT_BOT}
        component={ChatBotScreen}
        options={({ navigation }) => ({
          title: 'Zorlan AI',
          headerLeft: () => <ModalLeftArrowButton onPress={navigation.goBack} />,
        })}
      />
      <Stack.Screen name={RootRoute.ACTIVITIES} component={ActivitiesStackScreen} options={bare} />
      <Stack.Screen name={RootRoute.TOOLS} component={ToolsStackScreen} options={bare} />
      <Stack.Screen
        name={RootRoute.NOTIFICATION}
        component={NotificationsStackScreen}
        options={{ ...bare, gestureEnabled: false }}
        listeners={({ route }) => ({ beforeRemove: () => letNextPushIn(route.params) })}
      />
      <Stack.Screen name={RootRoute.EOL_EXAM} component={EolExamScreen} />
      <Stack.Screen name={RootRoute.CERTIFICATES} component={CertificatesScreen} />
      <Stack.Screen name={RootRoute.MID_LEVEL_EXAM} component={MidLevelExamScreen} />
      <Stack.Screen name={RootRoute.TOAST_DETAIL} component={ToastDetailScreen} options={bare} />
      <Stack.Screen name={RootRoute.MY_COACH} component={MyCoachStackScreen} options={bare} />
      <Stack.Screen
        name={RootRoute.PRIVATE_CLASSES}
        component={PrivateClassesStackScreen}
        options={bare}
      />
      <Stack.Screen
        name={RootRoute.LIVE_CLASSES}
        component={LiveClassesStackScreen}
        options={bare}
      />
    </Stack.Navigator>
  );
});
