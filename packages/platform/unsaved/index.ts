/**
 * On phones, unsaved work only delays updates. The app itself asks before a screen with unsaved work closes,
 * and there is no other way to leave the screen.
 */
export { useDeferUpdates as useUnsaved } from '../open-dialogs';
