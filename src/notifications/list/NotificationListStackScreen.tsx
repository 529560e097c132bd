import { useTranslation } from 'react-i18next';
import { createPageStack } from '../../ui';
import { NotificationListRoute } from '../routes';
import { NotificationListScreen } from './NotificationListScreen';

const Stack = createPageStack();

export const NotificationListStackScreen = () => {
  const { t } = useTranslation();
  return (
    <Stack.Navigator>
      <Stack.Screen
        name={NotificationListRoute.INDEX}
        component={NotificationListScreen}
        options={{ title: t('mobile.tab.notifications') }}
      />
    </Stack.Navigator>
  );
};
