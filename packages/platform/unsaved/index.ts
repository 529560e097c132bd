/** The app itself asks before a screen with unsaved work closes; phones have no other way out. */
export { useUnfinished as useUnsaved } from '../cover';
