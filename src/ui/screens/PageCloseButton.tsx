import { useNavigation } from '@react-navigation/native';
import { useMotion } from '@talkvane/themes';
import { useCallback } from 'react';
import { ModalCloseButton } from '../dialogs/ModalCloseButton';
import { sinkPage } from './sinkPage';

/** The way back from a page that covers the whole window. */
export const useClosePage = ({ goBack }: { goBack: () => void }) => {
  const { change } = useMotion();
  return useCallback(() => sinkPage(goBack, change), [goBack, change]);
};

export const PageCloseButton = () => <ModalCloseButton onPress={useClosePage(useNavigation())} />;
