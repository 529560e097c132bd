import {
  BottomTabBar,
  createBottomTabNavigator,
  type BottomTabBarButtonProps,
  type BottomTabBarProps,
} from '@react-navigation/bottom-tabs';
import { PlatformPressable } from '@react-navigation/elements';
import { isWebPlatform, styledTheme } from '@talkvane/themes';
import { useTranslation } from 'react-i18next';
import { View, type ViewStyle } from 'react-native';
import { MD2Colors } from 'react-native-paper';
import { useIsGamificationEnabled } from '../gamification/GamificationProvider';
import { HomeStackScreen } from '../home/HomeStackScreen';
import { useUnreadCount } from '../notifications/NotificationProvider';
import {
  AboveTabBar,
  FontAwesomePro,
  FontAwesomeProSolid,
  IconBadgeWrapper,
  useColors,
  type GlyphName,
} from '../ui';
import { lazyScreen } from './lazyScreen';
import { TabRoute, type TabParams } from './routes';
import { screenLayout } from './ScreenFailed';

const NotificationListStackScreen = lazyScreen(() =>
  import('../notifications/list/NotificationListStackScreen').then(
    (module) => module.NotificationListStackScreen,
  ),
);
const ProgressStackScreen = lazyScreen(() =>
  import('../progress/ProgressStackScreen').then((module) => module.ProgressStackScreen),
);
const ToolBoxStackScreen = lazyScreen(() =>
  import('../tools/ToolBoxStackScreen').then((module) => module.ToolBoxStackScreen),
);

const GamificationStackScreen = lazyScreen(() =>
  import('../gamification/GamificationStackScreen').then(
    (module) => module.GamificationStackScreen,
  ),
);

const ProfileStackScreen = lazyScreen(() =>
  import('../profile/ProfileStackScreen').then((module) => module.ProfileStackScreen),
);

/** The tabs that aren't open at first, the most visited ones first. */
export const otherTabs = [
  ProgressStackScreen,
  NotificationListStackScreen,
  GamificationStackScreen,
  ToolBoxStackScreen,
  ProfileStackScreen,
];

const Tab = createBottomTabNavigator<TabParams>();

/** Browsers only put the other tabs behind, where the keyboard would still find them. */
const outOfReach = { visibility: 'hidden' } as ViewStyle;

const layoutAboveTabBar: typeof screenLayout = (screen) => (
  <AboveTabBar value>{screenLayout(screen)}</AboveTabBar>
);

const tabBar = (props: BottomTabBarProps) => (
  <View role="navigation">
    <BottomTabBar {...props} />
  </View>
);

type IconState = { focused: boolean; color: string; size: number };

const icon = (name: GlyphName) =>
  function TabIcon({ focused, color, size }: IconState) {
    const Icon = focused ? FontAwesomeProSolid : FontAwesomePro;
    return <Icon name={name} size={Math.min(size, 22)} color={color} />;
  };

// These two read what is unread, so that its count draws no other tab again.
const BellIcon = (state: IconState) => (
  <IconBadgeWrapper count={useUnreadCount()}>{icon('bell')(state)}</IconBadgeWrapper>
);
const BellButton = (button: BottomTabBarButtonProps) => {
  const { t } = useTranslation();
  const unread = useUnreadCount();
  const label = unread ? t('vtapp.tabs.unread', { unread }) : button['aria-label'];
  return <PlatformPressable {...button} aria-label={label} />;
};

export const TabScreen = () => {
  const { t } = useTranslation();
  const { background } = useColors();
  const isGamificationEnabled = useIsGamificationEnabled();
  const tab = (name: GlyphName, label: string) => ({
    title: label,
    tabBarIcon: icon(name),
    tabBarAccessibilityLabel: label,
  });

  return (
    <Tab.Navigator
      screenLayout={layoutAboveTabBar}
      tabBar={tabBar}
      screenOptions={({ navigation, route }) => {
        const { routes, index } = navigation.getState();
        return {
          headerShown: false,
          tabBarShowLabel: false,
          tabBarActiveTintColor: styledTheme.color.primary,
          tabBarStyle: { borderTopWidth: 1, borderTopColor: MD2Colors.grey300, elevation: 0 },
          sceneStyle: [
            { backgroundColor: background },
            isWebPlatform && routes[index].key !== route.key && outOfReach,
          ],
        };
      }}
    >
      <Tab.Screen
        name={TabRoute.HOME_STACK}
        component={HomeStackScreen}
        options={tab('home', t('vtapp.tabs.home'))}
      />
      <Tab.Screen
        name={TabRoute.PROGRESS_STACK}
        component={ProgressStackScreen}
        options={tab('analytics', t('vtapp.tabs.progress'))}
      />
      <Tab.Screen
        name={TabRoute.TOOL_BOX_STACK}
        component={ToolBoxStackScreen}
        options={tab('tools', t('footer.tools.label'))}
      />
      {isGamificationEnabled && (
        <Tab.Screen
          name={TabRoute.GAMIFICATION_STACK}
          component={GamificationStackScreen}
          options={tab('plane', t('vtapp.tabs.game'))}
        />
      )}
      <Tab.Screen
        name={TabRoute.NOTIFICATIONS}
        component={NotificationListStackScreen}
        options={{
          ...tab('bell', t('vtapp.tabs.notifications')),
          tabBarIcon: (state) => <BellIcon {...state} />,
          tabBarButton: (button) => <BellButton {...button} />,
        }}
      />
      <Tab.Screen
        name={TabRoute.PROFILE_STACK}
        component={ProfileStackScreen}
        options={tab('user', t('vtapp.tabs.profile'))}
      />
    </Tab.Navigator>
  );
};
