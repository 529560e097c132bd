export { ActivityPlayer, ActivityPlayerEvent, type ActivityPlayerProps } from './ActivityPlayer';
export { GenericError } from './GenericError';
export { useActivityPlayerApi } from './useActivityPlayerApi';
