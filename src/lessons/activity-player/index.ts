export { ActivityPlayer, type ActivityPlayerProps } from './ActivityPlayer';
export { useActivityPlayerApi } from './useActivityPlayerApi';
