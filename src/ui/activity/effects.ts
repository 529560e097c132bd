import { announce, playHaptic, type Haptic } from '@talkvane/platform';
import { useSimpleSound } from '@talkvane/themes';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { useConfigContext } from '../../config';

const success: number = require('../../assets/sounds/activity-success.mp3');
const error: number = require('../../assets/sounds/activity-error.mp3');

/** An effect that is heard and felt as far as the student's switches allow. */
export const useSoundWithVibration = (sound: number, haptic?: Haptic) => {
  const { soundEffectsEnabled, vibrationEnabled } = useConfigContext();
  const { play } = useSimpleSound(sound, soundEffectsEnabled);
  const playAndVibrate = useCallback(() => {
    if (haptic && vibrationEnabled) playHaptic(haptic);
    play().catch(() => {});
  }, [haptic, vibrationEnabled, play]);
  return { playAndVibrate };
};

/** Screen readers tell the verdict, whose colour they don't see, whatever the switches say. */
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
