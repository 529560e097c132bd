import { SharedObject } from './expo-classes';

const CLIP_SECONDS = 1.2;

/** The app's players that currently silence the sound of other apps. */
export const activePlayers = new Set<AudioPlayer>();

/** A fake player. All sounds have the same short duration. */
export class AudioPlayer extends SharedObject {
  volume = 1;
  private status = { currentTime: 0, duration: 0, playing: false, isLoaded: false };
  private end?: NodeJS.Timeout;

  constructor(
    _source: unknown,
    _updateInterval: number,
    private readonly keepsOthersSilent: boolean,
  ) {
    super();
    setTimeout(() => this.updateStatus({ isLoaded: true, duration: CLIP_SECONDS }), 40);
  }
  get currentTime() {
    return this.status.currentTime;
  }
  get duration() {
    return this.status.duration;
  }
  get playing() {
    return this.status.playing;
  }
  get isLoaded() {
    return this.status.isLoaded;
  }
  private updateStatus(changes: Partial<typeof this.status>, didJustFinish = false) {
    Object.assign(this.status, changes);
    if (this.playing) activePlayers.add(this);
    else if (!this.keepsOthersSilent) activePlayers.delete(this);
    this.emit('playbackStatusUpdate', { ...this.status, didJustFinish, error: null });
  }
  play() {
    clearTimeout(this.end);
    this.updateStatus({ playing: true });
    const finish = () => this.updateStatus({ currentTime: CLIP_SECONDS, playing: false }, true);
    this.end = setTimeout(finish, CLIP_SECONDS * 1000);
  }
  pause() {
    clearTimeout(this.end);
    this.updateStatus({ playing: false });
  }
  remove() {
    clearTimeout(this.end);
    activePlayers.delete(this);
  }
  setPlaybackRate() {}
  async seekTo(currentTime: number) {
    this.updateStatus({ currentTime });
  }
}

export class AudioRecorder extends SharedObject {
  uri = 'file:///app/Audio/recording.m4a';
  private canRecord = false;
  private since?: number;

  async prepareToRecordAsync() {
    this.canRecord = true;
  }
  record() {
    this.since = Date.now();
  }
  async stop() {
    this.since = undefined;
    // On Android, the app reads the recording's URL from the result of `stop`. On iOS, it reads the recorder's
    // `uri`.
    return { url: this.uri };
  }
  getStatus() {
    const { canRecord, since, uri: url } = this;
    const durationMillis = since ? Date.now() - since : 0;
    return { canRecord, isRecording: !!since, durationMillis, url };
  }
}
