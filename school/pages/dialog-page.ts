import { html, raw } from 'hono/html';
import { htmlPage } from './page';

const style = raw(`
  * { box-sizing: border-box }
  body { margin: 0; height: 100vh; display: flex; flex-direction: column; background: #101735; color: #fff;
    font: 16px/24px Figtree, system-ui, sans-serif }
  header { display: flex; align-items: center; gap: 15px; padding: 10px 15px }
  h1 { flex: 1; margin: 0; font-size: 20px; line-height: 26px }
  button { border: 0; border-radius: 100px; min-width: 44px; height: 44px; padding: 0 20px; font: inherit; font-weight: 600;
    background: #0068e0; color: #fff; cursor: pointer }
  button:focus-visible { outline: 3px solid #fff; outline-offset: 2px }
  header button { padding: 0; background: #ffffff22; font-size: 20px }
  main { flex: 1; min-height: 0; position: relative; overflow: hidden }
  main div { position: absolute; inset: -5%; background: center / cover; animation: drift 30s ease-in-out infinite alternate }
  @media (orientation: portrait) { main div { inset: 0 0 15%; background-size: contain; background-repeat: no-repeat } }
  @keyframes drift { to { transform: scale(1.12) translate(2%, -2%) } }
  @media (prefers-reduced-motion: reduce) { main div { animation: none } }
  main p { position: absolute; left: 0; right: 0; bottom: 0; margin: 0; padding: 60px 20px 20px; text-align: center;
    font-size: 20px; line-height: 30px; background: linear-gradient(#10173500, #101735) }
  main b { display: block; font-size: 14px; line-height: 21px; color: #ffb02e }
  footer { display: flex; align-items: center; gap: 15px; padding: 15px; max-width: 720px; width: 100%; margin: 0 auto }
  progress { flex: 1; height: 6px; accent-color: #ffb02e }
`);

const script = raw(`
const audio = document.querySelector('audio');
const words = document.querySelector('main p');
const play = document.querySelector('footer button');
const bar = document.querySelector('progress');
const tell = (text) => parent.postMessage(text, '*');
const leave = () => { audio.pause(); tell('video-lesson-closed'); };
audio.textTracks[0].mode = 'hidden';
audio.textTracks[0].oncuechange = ({ target }) => {
  const cue = target.activeCues[0];
  if (!cue) return;
  const [, who, text] = /^<v ([^>]+)>(.*)$/s.exec(cue.text);
  words.replaceChildren(Object.assign(document.createElement('b'), { textContent: who }), text);
};
audio.ontimeupdate = () => { bar.value = audio.currentTime / audio.duration || 0; };
audio.onplay = audio.onpause = () => { play.textContent = audio.paused ? 'Play' : 'Pause'; };
audio.onended = async () => {
  await fetch(location.pathname + '/completion' + location.search, { method: 'POST' });
  play.textContent = 'Done';
  play.onclick = leave;
};
play.onclick = () => (audio.paused ? audio.play() : audio.pause());
document.querySelector('header button').onclick = leave;
addEventListener('keydown', ({ key }) => key === 'Escape' && leave());
tell('video-lesson-shown');
audio.play().catch(() => {});
`);

/** The player of the video lessons: a picture, voices and their words. */
export const dialogPage = ({
  id,
  title,
  picture,
}: {
  id: string;
  title: string;
  picture: string;
}) =>
  htmlPage(
    title,
    html`<style>
        ${style}
      </style>
      <header>
        <h1>${title}</h1>
        <button aria-label="Close">×</button>
      </header>
      <main>
        <div style="background-image: url('${picture}')"></div>
        <p aria-live="polite"></p>
      </main>
      <footer>
        <button>Play</button>
        <progress max="1" value="0" aria-label="Time"></progress>
      </footer>
      <audio src="/dialogs/${id}.mp3">
        <track kind="captions" srclang="en" src="/dialogs/${id}.vtt" default />
      </audio>
      <script>
        ${script};
      </script>`,
  );
