import { toast } from '@talkvane/components';
import { useDimension } from '@talkvane/themes';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import type { ImageSourcePropType } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { navigationRef } from '../../navigation/links/navigationRef';
import { AuthRoute, InitialCheckRoute, RootRoute } from '../../navigation/routes';
import { useSoundWithVibration } from '../../ui/activity/effects';
import type { GamificationAward } from '../game';
import { useIsGamificationEnabled } from '../GamificationProvider';

const notification: number = require('../../assets/sounds/notification.mp3');
const trophy: ImageSourcePropType = require('../../assets/images/gamification/trophy-mini.png');
const finish: ImageSourcePropType = require('../../assets/images/gamification/finish-mini.png');

const VISIBLE_MS = 20_000;

/**
 * The next lesson goes on below the award. In wide windows its bars stay free, with its ways out; on
 * phones all but the end of its text, above the button.
 */
const HEAD = 140;
const FOOT = 112;

export const usePointsAwardedEffect = () => ({
  playPointsAwarded: useSoundWithVibration(notification, 'success').playAndVibrate,
});

const hideCompletionToast = () => toast.hide('badge');

/** In lessons an award lies over the answers, so it makes way for whoever presses beside it. */
export const leaveAward = () => {
  hideCompletionToast();
  return false;
};

let playAward = () => {};

/** Screens close before their award arrives, so its sound stays ready beside the tabs. */
export const useAwardSound = () => {
  const { playPointsAwarded } = usePointsAwardedEffect();
  useEffect(() => {
    playAward = playPointsAwarded;
    return () => {
      playAward = () => {};
    };
  }, [playPointsAwarded]);
};

/** The toast outlives the screen that shows it, so it goes by the app's navigation. */
const navigateToDetails = ({
  awardedPoints: points,
  awardedBadges: badges,
  overTheLimitActivity = false,
}: GamificationAward) => {
  hideCompletionToast();
  if (!navigationRef.isReady()) return;
  navigationRef.navigate(AuthRoute.INITIAL_CHECK, {
    screen: InitialCheckRoute.ROOT,
    params: {
      screen: RootRoute.TOAST_DETAIL,
      params: { points, badges, overTheLimitActivity },
    },
  });
};

/** Tells students what they have just earned; those who don't play hear nothing of it. */
export const useToast = () => {
  const { t } = useTranslation();
  const isGamificationEnabled = useIsGamificationEnabled();
  const { top, bottom } = useSafeAreaInsets();
  const { isLargeScreen } = useDimension();

  const showCompletionToast = (award: GamificationAward) => {
    const isRepeated = award.overTheLimitActivity === true;
    const isEmpty = !award.awardedPoints && !award.awardedBadges?.length && !isRepeated;
    if (!isGamificationEnabled || isEmpty) return;
    playAward();
    toast.show({
      type: 'badge',
      visibilityTime: VISIBLE_MS,
      position: isLargeScreen ? 'top' : 'bottom',
      topOffset: top + HEAD,
      bottomOffset: bottom + FOOT,
      props: {
        title: t(
          isRepeated
            ? 'game.badges.notification.congratulation1'
            : 'game.badges.notification.congratulation',
        ),
        description: t(
          isRepeated ? 'game.badges.notification.message1' : 'game.badges.notification.message',
        ),
        image: isRepeated ? finish : trophy,
        learnMoreText: t('game.badges.notification.viewMore'),
        navigateToDetails: () => navigateToDetails(award),
        onClose: hideCompletionToast,
      },
    });
  };
  return { showCompletionToast, hideCompletionToast };
};
