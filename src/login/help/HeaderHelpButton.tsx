import { useNavigation, type NavigationProp } from '@react-navigation/native';
import { VTButton } from '@talkvane/components';
import { AnalyticsEvent, useAnalytics } from '../../analytics';
import { ErrorRoute } from '../../navigation/routes';
import { FontAwesomeProSolid } from '../../ui';
import type { LoginParams } from '../routes';
import { useLocalTranslation } from './useLocalTranslation';

export const HeaderHelpButton = () => {
  const lt = useLocalTranslation();
  const { log } = useAnalytics();
  const navigation = useNavigation<NavigationProp<LoginParams>>();
  return (
    <VTButton
      mode="text"
      compact
      icon={(icon) => <FontAwesomeProSolid name="infoCircle" {...icon} />}
      onPress={() => {
        log(AnalyticsEvent.LOGIN_HELP);
        navigation.navigate(ErrorRoute.LOGIN_HELP);
      }}
    >
      {lt('mobile.help.title')}
    </VTButton>
  );
};
