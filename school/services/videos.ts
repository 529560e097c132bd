import { sendMedia } from '../files';
import { refusal, service } from '../service';
import { addDialogs } from './videos-dialogs';

/** `dialogue` is a landscape video, `welcome` a portrait one. */
const clips = ['dialogue', 'welcome'];

/**
 * The stand-in for the video host. A page that frames the player speaks to it as to the host's:
 * JSON texts with `method` in, with `event` out.
 */
export const videos = service('none');
addDialogs(videos);

videos.get('/video/:id', (c) => {
  const id = c.req.param('id');
  if (!clips.includes(id)) throw refusal(404, 'There is no such video');
  const on = (flag: string) => c.req.query(flag) === '1';
  const flags = [on('autoplay') && 'autoplay', on('loop') && 'loop', on('controls') && 'controls'];
  return c.html(playerPage(id, flags.filter(Boolean).join(' ')));
});

videos.get('/media/:file{[a-z]+\\.mp4}', (c) => {
  const file = c.req.param('file');
  if (!clips.includes(file.replace('.mp4', ''))) throw refusal(404, 'There is no such video');
  return sendMedia(c, file);
});

const playerPage = (id: string, flags: string) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Video</title>
<style>
  html, body, video { width: 100%; height: 100%; margin: 0; background: #000; display: block }
  video { object-fit: contain }
</style>
<video src="/media/${id}.mp4" playsinline preload="auto" ${flags}></video>
<script>
  const video = document.querySelector('video');
  const asked = new Set();
  const tell = (event, data) => parent.postMessage(JSON.stringify({ event, data }), '*');
  const time = () => ({
    seconds: video.currentTime,
    duration: video.duration || 0,
    percent: video.currentTime / video.duration || 0,
  });
  if (parent !== window) {
    for (const name of ['play', 'pause', 'ended', 'timeupdate', 'error']) {
      video.addEventListener(name, () => {
        if (!asked.has(name)) return;
        tell(name, name === 'error' ? { message: video.error && video.error.message } : time());
      });
    }
    addEventListener('message', ({ source, data }) => {
      if (source !== parent) return;
      const { method, value } = typeof data === 'string' ? JSON.parse(data) : data;
      if (method === 'ping') tell('ready');
      if (method !== 'addEventListener') return;
      asked.add(value);
      // What happened before anybody listened.
      if (value === 'play' && !video.paused) tell('play', time());
      if (value === 'error' && video.error) tell('error', { message: video.error.message });
    });
    tell('ready');
  }
</script>
</html>`;
