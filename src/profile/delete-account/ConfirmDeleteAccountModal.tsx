import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { AuthRoute, DeleteAccountRoute } from '../../navigation/routes';
import { BodyText, Button, Dialog, Heading, useColors } from '../../ui';

type Props = { visible: boolean; onDismiss: () => void };

/**
 * Asks for a first confirmation. The student requests the deletion only on the next screen, which explains
 * it.
 */
export const ConfirmDeleteAccountModal = ({ visible, onDismiss }: Props) => {
  const { t } = useTranslation();
  const { background, secondary } = useColors();
  const navigation = useNavigation();
  const openConfirmation = () => {
    navigation.navigate(AuthRoute.DELETE_ACCOUNT, {
      screen: DeleteAccountRoute.CONFIRM_DELETE_ACCOUNT,
    });
    onDismiss();
  };
  return (
    <Dialog isOpen={visible} onClose={onDismiss} label={t('vtapp.lfa.deleteLower')}>
      <Heading level="title" centered>
        {t('vtapp.lfa.deleteLower')}
      </Heading>
      <BodyText centered>{t('vtapp.lfa.confirmDelete')}</BodyText>
      <Button rounded color={secondary} style={centered} onPress={openConfirmation}>
        {t('vtapp.lfa.delete')}
      </Button>
      <Button
        color={background}
        size={16}
        style={centered}
        textStyle={{ color: secondary }}
        onPress={onDismiss}
      >
        {t('vtapp.lfa.cancel')}
      </Button>
    </Dialog>
  );
};

const centered = { justifyContent: 'center' } as const;
