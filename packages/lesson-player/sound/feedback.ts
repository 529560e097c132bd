import { useTranslation } from 'react-i18next';
import { announce } from '@talkvane/platform';
import { useSimpleSound } from '@talkvane/themes';
import { useSoundPreferences } from '../provider';

const success: number = require('../assets/sounds/success.mp3');
const error: number = require('../assets/sounds/error.mp3');

/** Screen readers tell the verdict, whose colour they don't see, also without effects. */
const useVerdict = (sound: number, verdict: string) => {
  const { t } = useTranslation();
  const { play } = useSimpleSound(sound, useSoundPreferences().areSoundEffectsEnabled);
  return {
    play: () => {
      announce(t(verdict));
      return play();
    },
  };
};

/** Sounds after a right answer, unless the student wants no effects. */
export const useSuccessSound = () => useVerdict(success, 'lp.right');

/** Sounds after a wrong answer, unless the student wants no effects. */
export const useErrorSound = () => useVerdict(error, 'lp.wrong');

export const useFeedbackSounds = () => {
  const { play: playSuccess } = useSuccessSound();
  const { play: playError } = useErrorSound();
  return { playSuccess, playError };
};
