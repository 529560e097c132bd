import { useNavigation } from '@react-navigation/native';
import { motion, useReducedMotion } from '@talkvane/themes';
import { useCallback } from 'react';
import { ModalCloseButton } from '../dialogs/ModalCloseButton';
import { sinkPage } from './sinkPage';

/** The way back from a page that covers the whole window. */
export const useClosePage = ({ goBack }: { goBack: () => void }) => {
  const duration = useReducedMotion() ? 0 : motion.change;
  return useCallback(() => sinkPage(goBack, duration), [goBack, duration]);
};

export const PageCloseButton = () => <ModalCloseButton onPress={useClosePage(useNavigation())} />;
