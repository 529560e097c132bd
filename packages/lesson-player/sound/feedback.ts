import { useTranslation } from 'react-i18next';
import { announce } from '@talkvane/platform';
import { useSimpleSound } from '@talkvane/themes';
import { useSoundPreferences } from '../provider';

const success: number = require('../assets/sounds/success.mp3');
const error: number = require('../assets/sounds/error.mp3');

/** Announces "Right" or "Wrong" to screen readers, even if sound effects are off. */
const useAnnouncedSound = (sound: number, verdict: string) => {
  const { t } = useTranslation();
  const { play } = useSimpleSound(sound, useSoundPreferences().areSoundEffectsEnabled);
  return {
    play: () => {
      announce(t(verdict));
      return play();
    },
  };
};

/** Plays after a right answer, unless sound effects are off. */
export const useSuccessSound = () => useAnnouncedSound(success, 'lp.right');

/** Plays after a wrong answer, unless sound effects are off. */
export const useErrorSound = () => useAnnouncedSound(error, 'lp.wrong');

export const useFeedbackSounds = () => {
  const { play: playSuccess } = useSuccessSound();
  const { play: playError } = useErrorSound();
  return { playSuccess, playError };
};
