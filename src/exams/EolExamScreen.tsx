import { StackActions, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useTranslation } from 'react-i18next';
import { homeTabParams, RootRoute, type RootParams } from '../navigation/routes';
import { useNavigateToReferralsPage } from '../referral/useNavigateToReferralsPage';
import { useReferralProgram } from '../referral/useReferralProgram';
import { useProfileContext } from '../session';
import { useScopedNavigation } from '../ui';
import { BaseExam } from './BaseExam';
import { hasEnded, hasFlag, LearnositySuccessUrl } from './success-urls';
import { useExamUrl } from './useExamUrl';
import { useUpdateProfileAndProgress } from './useUpdateProfileAndProgress';

const { MOBILE_SUCCESS, GO_TO_REFERRAL, EXAM_PASSED } = LearnositySuccessUrl;

/** The exam at the end of a level. */
export const EolExamScreen = () => {
  const { t } = useTranslation();
  const navigation = useNavigation<NativeStackNavigationProp<RootParams>>();
  const { levelId, levelNum } = useProfileContext().profile;
  const { isElligible, localizedBonusAmount = '', isLoadingBonus } = useReferralProgram();
  const { getReferralsPage } = useNavigateToReferralsPage({ preload: true });
  const { updateProfileAndProgress } = useUpdateProfileAndProgress();
  const { isStillOpen, dispatchHere, goBackTwo } = useScopedNavigation();
  const url = useExamUrl(
    'level-exam',
    {
      successUrl: MOBILE_SUCCESS,
      levelId,
      levelNum,
      isReferralEligible: isElligible,
      referralBonusAmount: localizedBonusAmount,
    },
    !isLoadingBonus,
  );

  const goHome = () => navigation.navigate(RootRoute.TAB, homeTabParams(), { pop: true });

  const handleUrlChange = async (openedUrl: string) => {
    if (!hasEnded(openedUrl, MOBILE_SUCCESS)) return;
    const level = Number(levelNum);
    await updateProfileAndProgress();
    if (!isStillOpen()) return;
    // The next screen replaces the finished exam, so that Back doesn't return to it.
    const referralsPage =
      hasFlag(openedUrl, GO_TO_REFERRAL) && (await getReferralsPage(localizedBonusAmount));
    if (referralsPage) {
      dispatchHere(StackActions.replace(RootRoute.WEB_VIEW, { ...referralsPage, onClose: goHome }));
    } else if (hasFlag(openedUrl, EXAM_PASSED)) {
      const certificate: RootParams['Certificates'] = {
        level,
        backHome: true,
        showReferralBanner: true,
      };
      dispatchHere(StackActions.replace(RootRoute.CERTIFICATES, certificate));
    } else goBackTwo();
  };

  return (
    <BaseExam
      url={url}
      title={t('pageHeading.levelExam')}
      originWhitelist={['*']}
      onUrlChange={handleUrlChange}
    />
  );
};
