export {
  AudioPlayer,
  AudioPlayerWithContext,
  AudioPlayerWithProvider,
  type AudioPlayerProps,
} from './AudioPlayer';
export { formatMillisecondsToAudioTime } from './audio-time';
export { PlayerButton, SlowButton } from './buttons';
export { SoundProvider, useSound, useSoundContext, type SoundControls } from './useSound';
