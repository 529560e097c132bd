import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { openExternalPage } from '@talkvane/components';
import { useDeferUpdates } from '@talkvane/platform';
import { useLayoutEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { WebViewWithLoading } from '../ui';
import type { MyCoachParams } from './routes';
import { useMyCoach } from './useMyCoach';

/** A web page inside the app, on which students book sessions with the coach team. */
export const MyCoachScheduleScreen = () => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { url } = useRoute<RouteProp<MyCoachParams, 'MyCoachSchedule'>>().params;
  const { companyName } = useMyCoach();
  const title = t('vtapp.b2bGroupClasses.banner.title', { teamName: companyName });
  useDeferUpdates();

  useLayoutEffect(() => {
    navigation.setOptions({ title });
  }, [navigation, title]);

  return (
    <WebViewWithLoading
      url={url}
      title={title}
      // Opens new windows, such as a meeting, outside the app. Inside the app, they would replace this page.
      onOpenWindow={({ nativeEvent }) => openExternalPage(nativeEvent.targetUrl)}
    />
  );
};
