import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { RootRoute } from '../../navigation/routes';
import { getLevelNumFromLevelId, removeHTMLTags } from '../notification';
import { MessageScreen } from './MessageScreen';
import { TestAnimation } from './PopAnimation';
import type { NotificationScreenProps } from './screen-props';

/** Invites the student to the mid-level test. */
export const MidLevelTestNotificationScreen = ({
  notification: { levelId, notification },
  title,
  close,
}: NotificationScreenProps) => {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  const startTest = () =>
    levelId &&
    navigate(RootRoute.MID_LEVEL_EXAM, {
      levelId,
      levelNum: getLevelNumFromLevelId(levelId),
    });
  return (
    <MessageScreen
      image={<TestAnimation />}
      title={removeHTMLTags(t(notification || title))}
      // Without a level there is no test to start, so the button closes the screen.
      buttonText={levelId ? t('notifications.clickToStart') : t('liveReminder.buttons.Close')}
      onPress={levelId ? startTest : close}
    />
  );
};
