import { useSimpleSound } from '@talkvane/themes';
import { useSoundPreferences } from '../provider';

const success: number = require('../assets/sounds/success.mp3');
const error: number = require('../assets/sounds/error.mp3');

/** Sounds after a right answer, unless the student wants no effects. */
export const useSuccessSound = () =>
  useSimpleSound(success, useSoundPreferences().areSoundEffectsEnabled);

/** Sounds after a wrong answer, unless the student wants no effects. */
export const useErrorSound = () =>
  useSimpleSound(error, useSoundPreferences().areSoundEffectsEnabled);

export const useFeedbackSounds = () => {
  const { play: playSuccess } = useSuccessSound();
  const { play: playError } = useErrorSound();
  return { playSuccess, playError };
};
