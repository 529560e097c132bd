import { createPageStack, ModalCloseButton, useScopedNavigation } from '../../ui';
import { NotificationsRoute, type NotificationsParams } from '../routes';
import { NotificationSelector } from './NotificationSelector';

const Stack = createPageStack<NotificationsParams>();

/** Shows one notification above the current screen. */
export const NotificationsStackScreen = () => {
  const { goBack: close } = useScopedNavigation();
  return (
    <Stack.Navigator>
      <Stack.Screen
        name={NotificationsRoute.NOTIFICATION_SELECTOR}
        options={{ headerLeft: () => <ModalCloseButton onPress={close} /> }}
      >
        {(props) => (
          // The key remounts the screen when a push replaces the open notification.
          <NotificationSelector key={props.route.params?.notificationId} {...props} close={close} />
        )}
      </Stack.Screen>
    </Stack.Navigator>
  );
};
