export {
  AudioPlayer,
  AudioPlayerWithContext,
  AudioPlayerWithProvider,
  type AudioPlayerProps,
} from './AudioPlayer';
export { formatMillisecondsToAudioTime } from './audio-time';
export { PlayerButton, SlowButton } from './buttons';
export { useErrorSound, useFeedbackSounds, useSuccessSound } from './feedback';
export { IconAudioPlayer, IconAudioPlayerWithContext, IconPlayerButton } from './IconAudioPlayer';
export { SoundProvider, useSound, useSoundContext, type SoundControls } from './useSound';
