export { KaraokeAudioPlayer } from './KaraokeAudioPlayer';
export { useKaraoke } from './KaraokeText';
