import { createPageStack, ModalCloseButton, useLateSteps } from '../../ui';
import { NotificationsRoute, type NotificationsParams } from '../routes';
import { NotificationSelector } from './NotificationSelector';

const Stack = createPageStack<NotificationsParams>();

/** One notification, above whatever the student was doing. */
export const NotificationsStackScreen = () => {
  const { goBack: close } = useLateSteps();
  return (
    <Stack.Navigator>
      <Stack.Screen
        name={NotificationsRoute.NOTIFICATION_SELECTOR}
        options={{ headerLeft: () => <ModalCloseButton onPress={close} /> }}
      >
        {(props) => (
          // A push can take the place of the one that is open.
          <NotificationSelector key={props.route.params?.notificationId} {...props} close={close} />
        )}
      </Stack.Screen>
    </Stack.Navigator>
  );
};
