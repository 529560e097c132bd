import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback } from 'react';
import { createPageStack, ModalCloseButton } from '../../ui';
import { NotificationsRoute, type NotificationsParams } from '../routes';
import { NotificationSelector } from './NotificationSelector';

const Stack = createPageStack<NotificationsParams>();

/**
 * Takes this notification away, and nothing else: an answer can arrive when the student has left it,
 * or has another screen on top of it.
 */
const useClose = () => {
  const navigation = useNavigation();
  const { key } = useRoute();
  return useCallback(() => {
    const { key: target, routes } = navigation.getState()!;
    if (!routes.some((route) => route.key === key)) return;
    navigation.dispatch({ ...StackActions.pop(), target, source: key });
  }, [navigation, key]);
};

/** One notification, above whatever the student was doing. */
export const NotificationsStackScreen = () => {
  const close = useClose();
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
