import { useCallback, type ReactNode } from 'react';
import { atom, useAtom } from 'jotai';
import { VTModal } from '../../controls/VTModal';

const modalContentAtom = atom<ReactNode>(null);

/** Opens any content in the page's only modal, `VTModalWithinContext`. */
export const useModal = () => {
  const [modalContent, setModalContent] = useAtom(modalContentAtom);
  const closeModal = useCallback(() => setModalContent(null), [setModalContent]);
  return { modalContent, openModal: setModalContent, closeModal };
};

/** Mount once, near the root. The modal is open while `useModal` has content. */
export const VTModalWithinContext = () => {
  const { modalContent, closeModal } = useModal();
  if (!modalContent) return null;
  return (
    <VTModal visible onClose={closeModal}>
      {modalContent}
    </VTModal>
  );
};
