import { useNavigation } from '@react-navigation/native';
import { reportError } from '@talkvane/platform';
import { useOnce } from '@talkvane/utils';
import { useTranslation } from 'react-i18next';
import type { NavigationWithin } from '../../navigation/routes';
import { ErrorScreen } from '../../ui';
import { DeleteAccountRoute, type DeleteAccountParams } from '../routes';
import { DeletePage } from './DeletePage';
import { useLFADeletion } from './useLFADeletion';

export const ConfirmDeleteAccountScreen = () => {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationWithin<DeleteAccountParams>>();
  const { requestRemoveAccount, refetchLFADeletionStatus, isRequestError } = useLFADeletion();

  const [remove, isRemoving] = useOnce(async () => {
    try {
      await requestRemoveAccount();
    } catch (error) {
      reportError(error);
      return;
    }
    await refetchLFADeletionStatus();
    if (navigation.isFocused()) navigation.navigate(DeleteAccountRoute.SUCCESS_DELETE_ACCOUNT);
  });

  if (isRequestError) {
    return (
      <ErrorScreen
        imageSource={require('../../assets/images/icon-fail-connection.png')}
        message={t('activity.initError')}
      />
    );
  }
  return (
    <DeletePage
      title={t('vtapp.lfa.deleteLower')}
      text={t('vtapp.lfa.deleteAccountInfo')}
      button={t('vtapp.lfa.delete')}
      isBusy={isRemoving}
      onPress={remove}
    />
  );
};
