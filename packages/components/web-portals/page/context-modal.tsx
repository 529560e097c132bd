import { useCallback, type ReactNode } from 'react';
import { atom, useAtom } from 'jotai';
import { VTModal } from '../../controls/VTModal';

const modalContentAtom = atom<ReactNode>(null);

/** Opens the one modal of the page with any content. */
export const useModal = () => {
  const [modalContent, setModalContent] = useAtom(modalContentAtom);
  const closeModal = useCallback(() => setModalContent(null), [setModalContent]);
  return { modalContent, openModal: setModalContent, closeModal };
};

/** Mounted once, near the root; open while `useModal` holds content. */
export const VTModalWithinContext = () => {
  const { modalContent, closeModal } = useModal();
  if (!modalContent) return null;
  return (
    <VTModal visible onClose={closeModal}>
      {modalContent}
    </VTModal>
  );
};
