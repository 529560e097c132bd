import { useTranslation } from 'react-i18next';
import { CalendarAnimation } from './PopAnimation';
import { MessageScreen } from './MessageScreen';
import type { NotificationScreenProps } from './screen-props';

export const LiveClassDeniedNotificationScreen = ({ close }: NotificationScreenProps) => {
  const { t } = useTranslation();
  return (
    <MessageScreen
      title={t('LIVE_CLASS_DENIED_TITLE')}
      text={t('LIVE_CLASS_DENIED')}
      imageBelow={<CalendarAnimation />}
      buttonText={t('liveReminder.buttons.Close')}
      onPress={close}
    />
  );
};
