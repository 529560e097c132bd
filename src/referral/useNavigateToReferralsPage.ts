import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { useLanguages } from '@talkvane/hooks';
import { useConfigContext } from '../config';
import { RootRoute } from '../navigation/routes';
import { useProfileContext } from '../session';
import { referralAddress } from './referralAddress';

export const useNavigateToReferralsPage = () => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { profile } = useProfileContext();
  const { referralsUrl } = useConfigContext().config;
  const { languagesData } = useLanguages(profile.preferredLang);

  const navigateToReferralsWebView = (amount: string, onClose?: () => void) => {
    if (!languagesData) return;
    navigation.navigate(RootRoute.WEB_VIEW, {
      url: referralAddress(referralsUrl, languagesData, profile),
      title: amount
        ? t('home.referralProgram.messageInterpolated', { amount })
        : t('home.referralProgram.shortMessage'),
      onClose,
    });
  };
  return { navigateToReferralsWebView };
};
