import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { openPage } from '@talkvane/components';
import { useLayoutEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { WebViewWithLoading } from '../ui';
import type { MyCoachParams } from './routes';
import { useMyCoach } from './useMyCoach';

/** The page on which the coach team's sessions are booked. */
export const MyCoachScheduleScreen = () => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { url } = useRoute<RouteProp<MyCoachParams, 'MyCoachSchedule'>>().params;
  const { companyName } = useMyCoach();
  const title = t('vtapp.b2bGroupClasses.banner.title', { teamName: companyName });

  useLayoutEffect(() => {
    navigation.setOptions({ title });
  }, [navigation, title]);

  return (
    <WebViewWithLoading
      url={url}
      title={title}
      // The meeting's page opens elsewhere: here it would take the place of this one.
      onOpenWindow={({ nativeEvent }) => openPage(nativeEvent.targetUrl)}
    />
  );
};
