import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import type { ImageSourcePropType } from 'react-native';
import { ErrorScreen } from '../screens/ErrorScreen';

const errorImage: ImageSourcePropType = require('../../assets/images/error/icon-fail-connection.png');

/** Replaces an activity whose content fails to load. */
export const ActivityErrorScreen = () => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  return (
    <ErrorScreen
      imageSource={errorImage}
      message={t('activity.initError')}
      buttonText={t('activity.tryAnother')}
      onPress={navigation.goBack}
    />
  );
};
