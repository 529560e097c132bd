import { useRoute, type RouteProp } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { useConfigContext } from '../../config';
import type { RootParams } from '../../navigation/routes';
import { WebViewWithLoading } from '../../ui';
import { getRulesUrl } from './rules-url';

/** The school's web page about points, leagues and badges. */
export const GamificationRulesScreen = () => {
  const { t, i18n } = useTranslation();
  const { params } = useRoute<RouteProp<RootParams, 'GameRules'>>();
  const { gamificationRulesUrl } = useConfigContext().config;

  return (
    <WebViewWithLoading
      isReadOnly
      title={t('pageLinks.gameRules')}
      url={getRulesUrl(gamificationRulesUrl, i18n.language, params?.section)}
    />
  );
};
