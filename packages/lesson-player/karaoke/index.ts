export { KaraokeAudioPlayer } from './KaraokeAudioPlayer';
export { KaraokeText, useKaraoke } from './KaraokeText';
