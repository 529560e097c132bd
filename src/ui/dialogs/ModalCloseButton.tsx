import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { ModalButton } from './ModalButton';

type Props = Omit<ComponentProps<typeof ModalButton>, 'iconName'> & { iconName?: string };

export const ModalCloseButton = (props: Props) => {
  const { t } = useTranslation();
  return <ModalButton accessibilityLabel={t('vtapp.shell.close')} {...props} iconName="times" />;
};
