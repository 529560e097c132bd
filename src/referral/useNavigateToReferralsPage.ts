import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { showFailure } from '@talkvane/components';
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

  /** Undefined while the languages are missing that its address is made with. */
  const getReferralsPage = (amount: string) =>
    languagesData && {
      url: referralAddress(referralsUrl, languagesData, profile),
      title: amount
        ? t('home.referralProgram.messageInterpolated', { amount })
        : t('home.referralProgram.shortMessage'),
    };
  const navigateToReferralsWebView = (amount: string) => {
    const page = getReferralsPage(amount);
    if (page) navigation.navigate(RootRoute.WEB_VIEW, page);
    else showFailure();
  };
  return { getReferralsPage, navigateToReferralsWebView };
};
