import { sendMedia } from '../files';
import { httpError, service } from '../service';
import { addDialogs } from './videos-dialogs';

/** `dialogue` is a landscape video, `welcome` a portrait one. */
const clips = ['dialogue', 'welcome'];

/**
 * A fake of the video host. As with the real one, the page controls the player by JSON messages with
 * `method`, and the player reports to the page by JSON messages with `event`.
 */
export const videos = service('none');
addDialogs(videos);

videos.get('/video/:id', (c) => {
  const id = c.req.param('id');
  if (!clips.includes(id)) throw httpError(404, 'There is no such video');
  const on = (flag: string) => c.req.query(flag) === '1';
  const flags = ['autoplay', 'loop'].filter(on).join(' ');
  return c.html(playerPage(id, flags, on('controls')));
});

videos.get('/media/:file{[a-z]+\\.(mp4|jpg)}', (c) => {
  const file = c.req.param('file');
  if (!clips.includes(file.split('.')[0])) throw httpError(404, 'There is no such video');
  return sendMedia(c, file);
});

const controls = `<nav>
  <button></button>
  <input type="range" min="0" max="1" step="any" value="0" aria-label="Time">
</nav>`;

const playerPage = (id: string, flags: string, hasControls: boolean) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Video</title>
<style>
  html, body, video { width: 100%; height: 100%; margin: 0; background: ${id === 'welcome' ? '#fff' : '#101735'}; display: block }
  video { object-fit: contain }
  nav { position: fixed; inset: auto 15px 15px; padding: 5px 15px 5px 5px; display: flex; align-items: center; gap: 15px;
    border-radius: 27px; background: #101735cc; transition: opacity 200ms }
  .playing nav { opacity: 0 }
  .playing nav:has(:focus-visible) { opacity: 1 }
  @media (hover: hover) { .playing:hover nav { opacity: 1 } }
  button { flex: none; width: 44px; height: 44px; border: 0; border-radius: 22px; background: #fff; cursor: pointer }
  button::after { content: ''; display: block; width: 14px; height: 16px; margin: auto; background: #0068e0;
    clip-path: polygon(10% 0, 100% 50%, 10% 100%) }
  .playing button::after { clip-path: polygon(0 0, 35% 0, 35% 100%, 65% 100%, 65% 0, 100% 0, 100% 100%, 0 100%) }
  input { flex: 1; min-width: 0; height: 44px; margin: 0; accent-color: #fff; cursor: pointer }
  :focus-visible { outline: 3px solid #fff; outline-offset: 2px }
</style>
<video src="/media/${id}.mp4" poster="/media/${id}.jpg" playsinline preload="auto" ${flags}></video>
${hasControls ? controls : ''}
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
      if (method === 'pause') video.pause();
      if (method !== 'addEventListener') return;
      asked.add(value);
      // Repeats an event that came before its listener.
      if (value === 'play' && !video.paused) tell('play', time());
      if (value === 'error' && video.error) tell('error', { message: video.error.message });
    });
    tell('ready');
  }
  const [button, slider] = document.querySelectorAll('nav *');
  if (button) {
    const show = () => {
      button.ariaLabel = video.paused ? 'Play' : 'Pause';
      document.body.classList.toggle('playing', !video.paused);
    };
    video.onplay = video.onpause = show;
    video.ontimeupdate = () => { slider.value = time().percent; };
    video.onclick = button.onclick = () => (video.paused ? video.play() : video.pause());
    slider.oninput = () => { video.currentTime = slider.value * time().duration; };
    show();
  }
</script>
</html>`;
