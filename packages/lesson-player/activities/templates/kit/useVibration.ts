import { Vibration } from 'react-native';

const WRONG_ANSWER_MS = 300;
const vibrate = () => Vibration.vibrate(WRONG_ANSWER_MS);

/** One short vibration for a wrong answer. */
export const useVibration = () => ({ vibrate });
