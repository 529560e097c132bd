import { useNavigation } from '@react-navigation/native';
import { motion, useReducedMotion } from '@talkvane/themes';
import { useCallback } from 'react';
import { ModalCloseButton } from '../dialogs/ModalCloseButton';
import { closeWithTransition } from './closeWithTransition';

/** Returns a function that closes a full-screen page, animated in browsers. */
export const useClosePage = ({ goBack }: { goBack: () => void }) => {
  const duration = useReducedMotion() ? 0 : motion.change;
  return useCallback(() => closeWithTransition(goBack, duration), [goBack, duration]);
};

export const PageCloseButton = () => <ModalCloseButton onPress={useClosePage(useNavigation())} />;
