import { useTranslation } from 'react-i18next';
import { createPageStack } from '../../ui';
import { DeleteAccountRoute, type DeleteAccountParams } from '../routes';
import { ConfirmDeleteAccountScreen } from './ConfirmDeleteAccountScreen';
import { DeleteAccountHeader } from './DeleteAccountHeader';
import { SuccessDeleteAccountScreen } from './SuccessDeleteAccountScreen';

const Stack = createPageStack<DeleteAccountParams>();

export const DeleteAccountStackScreen = () => {
  const { t } = useTranslation();
  return (
    <Stack.Navigator screenOptions={{ title: t('vtapp.lfa.deleteLower') }}>
      <Stack.Screen
        name={DeleteAccountRoute.CONFIRM_DELETE_ACCOUNT}
        component={ConfirmDeleteAccountScreen}
        options={{
          header: ({ navigation }) => <DeleteAccountHeader onBackPress={navigation.goBack} />,
        }}
      />
      <Stack.Screen
        name={DeleteAccountRoute.SUCCESS_DELETE_ACCOUNT}
        component={SuccessDeleteAccountScreen}
        options={{ headerShown: false }}
      />
    </Stack.Navigator>
  );
};
