import { useTranslation } from 'react-i18next';
import { removeHTMLTags } from '../notification';
import { BellAnimation } from './PopAnimation';
import { MessageScreen } from './MessageScreen';
import type { NotificationScreenProps } from './screen-props';

/** Shows notifications whose type has no screen of its own, or isn't known to this app version. */
export const GenericNotificationScreen = ({
  title,
  buttonText,
  notification,
  close,
}: NotificationScreenProps) => {
  const { t } = useTranslation();
  return (
    <MessageScreen
      image={<BellAnimation />}
      title={t(title)}
      titleSize="subtitle"
      text={removeHTMLTags(notification.notification)}
      textSize="subtitle"
      buttonText={buttonText || t('liveReminder.buttons.Close')}
      onPress={close}
    />
  );
};
