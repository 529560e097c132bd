import { announce, playHaptic, type Haptic } from '@talkvane/platform';
import { useSimpleSound } from '@talkvane/themes';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { useConfigContext } from '../../config';

const success: number = require('../../assets/sounds/activity-success.mp3');
const error: number = require('../../assets/sounds/activity-error.mp3');

/** Plays a sound and a vibration, as far as the student's settings allow. */
export const useSoundWithVibration = (sound: number, haptic?: Haptic) => {
  const { soundEffectsEnabled, vibrationEnabled } = useConfigContext();
  const { play } = useSimpleSound(sound, soundEffectsEnabled);
  const playAndVibrate = useCallback(() => {
    if (haptic && vibrationEnabled) playHaptic(haptic);
    play().catch(() => {});
  }, [haptic, vibrationEnabled, play]);
  return { playAndVibrate };
};

/**
 * Plays the effects of a right or wrong answer. Always announces the result to screen readers, because the
 * screen shows it only by colors.
 */
const useVerdict = (sound: number, haptic: Haptic, verdict: string) => {
  const { t } = useTranslation();
  const { playAndVibrate } = useSoundWithVibration(sound, haptic);
  return () => {
    announce(t(verdict));
    playAndVibrate();
  };
};

export const useSuccessEffect = () => ({
  playSuccess: useVerdict(success, 'success', 'lp.right'),
});

export const useErrorEffect = () => ({ playError: useVerdict(error, 'error', 'lp.wrong') });
