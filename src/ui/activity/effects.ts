import { playHaptic, type Haptic } from '@talkvane/platform';
import { useSimpleSound } from '@talkvane/themes';
import { useCallback } from 'react';
import { useConfigContext } from '../../config';

const success: number = require('../../assets/sounds/activity-success.mp3');
const error: number = require('../../assets/sounds/activity-error.mp3');

/** Is heard and felt as far as the student's switches allow. */
export const useSoundWithVibration = (sound: number, haptic?: Haptic) => {
  const { soundEffectsEnabled, vibrationEnabled } = useConfigContext();
  const { play } = useSimpleSound(sound, soundEffectsEnabled);
  const playAndVibrate = useCallback(() => {
    if (haptic && vibrationEnabled) playHaptic(haptic);
    play().catch(() => {});
  }, [haptic, vibrationEnabled, play]);
  return { playAndVibrate };
};

export const useSuccessEffect = () => ({
  playSuccess: useSoundWithVibration(success, 'success').playAndVibrate,
});

export const useErrorEffect = () => ({
  playError: useSoundWithVibration(error, 'error').playAndVibrate,
});
