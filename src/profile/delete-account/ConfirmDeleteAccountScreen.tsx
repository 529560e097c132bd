import { useNavigation } from '@react-navigation/native';
import { useSingleFlight } from '@talkvane/utils';
import { useTranslation } from 'react-i18next';
import type { NavigationWithin } from '../../navigation/routes';
import { BodyText, Button, ErrorScreen, Heading, MessagePage, useColors } from '../../ui';
import { DeleteAccountRoute, type DeleteAccountParams } from '../routes';
import { useLFADeletion } from './useLFADeletion';

export const ConfirmDeleteAccountScreen = () => {
  const { t } = useTranslation();
  const { secondary } = useColors();
  const navigation = useNavigation<NavigationWithin<DeleteAccountParams>>();
  const { requestRemoveAccount, refetchLFADeletionStatus, isRequestError } = useLFADeletion();

  const [remove, isRemoving] = useSingleFlight(async () => {
    try {
      await requestRemoveAccount();
    } catch {
      return;
    }
    await refetchLFADeletionStatus();
    if (navigation.isFocused()) navigation.navigate(DeleteAccountRoute.SUCCESS_DELETE_ACCOUNT);
  });

  if (isRequestError) {
    return (
      <ErrorScreen
        imageSource={require('../../assets/images/error/icon-fail-connection.png')}
        message={t('activity.initError')}
      />
    );
  }
  return (
    <MessagePage
      image={require('../../assets/images/messages/farewell.png')}
      button={
        <Button
          rounded
          color={secondary}
          style={{ justifyContent: 'center' }}
          loading={isRemoving}
          disabled={isRemoving}
          onPress={remove}
        >
          {t('vtapp.lfa.delete')}
        </Button>
      }
    >
      <Heading level="title" centered>
        {t('vtapp.lfa.deleteLower')}
      </Heading>
      <BodyText centered>{t('vtapp.lfa.deleteAccountInfo')}</BodyText>
    </MessagePage>
  );
};
