import { SharedObject } from './expo-classes';

const CLIP_SECONDS = 1.2;

/** The app's players for which the phone keeps other apps silent. */
export const heard = new Set<AudioPlayer>();

/** Plays any sound within a moment. */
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
    setTimeout(() => this.tell({ isLoaded: true, duration: CLIP_SECONDS }), 40);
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
  private tell(news: Partial<typeof this.status>, didJustFinish = false) {
    Object.assign(this.status, news);
    if (this.playing) heard.add(this);
    else if (!this.keepsOthersSilent) heard.delete(this);
    this.emit('playbackStatusUpdate', { ...this.status, didJustFinish, error: null });
  }
  play() {
    clearTimeout(this.end);
    this.tell({ playing: true });
    const finish = () => this.tell({ currentTime: CLIP_SECONDS, playing: false }, true);
    this.end = setTimeout(finish, CLIP_SECONDS * 1000);
  }
  pause() {
    clearTimeout(this.end);
    this.tell({ playing: false });
  }
  remove() {
    clearTimeout(this.end);
    heard.delete(this);
  }
  setPlaybackRate() {}
  async seekTo(currentTime: number) {
    this.tell({ currentTime });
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
    // Only Android says so.
    return { url: this.uri };
  }
  getStatus() {
    const { canRecord, since, uri: url } = this;
    const durationMillis = since ? Date.now() - since : 0;
    return { canRecord, isRecording: !!since, durationMillis, url };
  }
}
