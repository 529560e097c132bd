export { ModalPickerContent as PickerDialog } from './ModalPickerContent';
