import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { AuthRoute, DeleteAccountRoute } from '../../navigation/routes';
import { Button, useColors } from '../../ui';
import { useLFADeletion } from './useLFADeletion';

export const DeleteAccountButton = ({ action }: { action: () => void }) => {
  const { t } = useTranslation();
  const { background, secondary } = useColors();
  const navigation = useNavigation();
  const { isStatusLoading, isLFADeletionInProgress } = useLFADeletion();
  const showRequest = () =>
    navigation.navigate(AuthRoute.DELETE_ACCOUNT, {
      screen: DeleteAccountRoute.SUCCESS_DELETE_ACCOUNT,
    });
  return (
    <Button
      color={background}
      size={16}
      style={{ justifyContent: 'center' }}
      textStyle={{ color: secondary }}
      disabled={isStatusLoading}
      onPress={isLFADeletionInProgress ? showRequest : action}
    >
      {`${t('vtapp.lfa.delete')}\u00a0»`}
    </Button>
  );
};
