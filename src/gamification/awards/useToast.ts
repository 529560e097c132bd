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
 * The toast's distances from the window's edges. They keep it off the next lesson's controls: the bars at the
 * top of wide windows, and the button at the bottom of phones.
 */
const TOP_OFFSET = 140;
const BOTTOM_OFFSET = 112;

export const usePointsAwardedEffect = () => ({
  playPointsAwarded: useSoundWithVibration(notification, 'success').playAndVibrate,
});

const hideCompletionToast = () => toast.hide('badge');

/**
 * Closes the award's toast when the student taps anything in a lesson, because the toast covers the answers.
 * Returns false, so that the tap still reaches its target.
 */
export const dismissAward = () => {
  hideCompletionToast();
  return false;
};

let playAward = () => {};

/** Loads the award's sound for the whole app, because the toast can outlive the activity's screen. */
export const useAwardSound = () => {
  const { playPointsAwarded } = usePointsAwardedEffect();
  useEffect(() => {
    playAward = playPointsAwarded;
    return () => {
      playAward = () => {};
    };
  }, [playPointsAwarded]);
};

/** Uses the global navigation ref, because the toast outlives the screen that shows it. */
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

/** Shows students what they have just earned. Does nothing for students without gamification. */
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
      topOffset: top + TOP_OFFSET,
      bottomOffset: bottom + BOTTOM_OFFSET,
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
