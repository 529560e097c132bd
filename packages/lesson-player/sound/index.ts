export {
  AudioPlayer,
  AudioPlayerWithContext,
  AudioPlayerWithProvider,
  type AudioPlayerProps,
} from './AudioPlayer';
export { formatMillisecondsToAudioTime } from './audio-time';
export { useFeedbackSounds } from './feedback';
export { IconAudioPlayer, IconAudioPlayerWithContext, IconPlayerButton } from './IconAudioPlayer';
export { SoundProvider, useSound, useSoundContext, type SoundControls } from './useSound';
