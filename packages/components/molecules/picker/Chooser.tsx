export { ModalPickerContent as Chooser } from './ModalPickerContent';
