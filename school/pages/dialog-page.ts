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
  header button { padding: 0; background: #ffffff22; font-size: 32px; font-weight: 400 }
  main { flex: 1; min-height: 0; display: flex; flex-direction: column; align-items: center; justify-content: center; gap: 20px }
  /* Leaves space for four lines of text, so that the image never moves. */
  figure { position: relative; width: min(100% - 30px, 760px, (100vh - 290px) * 4 / 3); aspect-ratio: 4 / 3; margin: 0; border-radius: 20px; overflow: hidden }
  img { position: absolute; inset: 0; width: 100%; height: 100%; object-fit: cover; opacity: 0; transition: opacity 300ms;
    animation: drift 30s ease-in-out infinite alternate }
  img.shown { opacity: 1 }
  @keyframes drift { to { transform: scale(1.08) } }
  @media (prefers-reduced-motion: reduce) { img { animation: none; transition: none } }
  main p { min-height: 81px; max-width: 680px; margin: 0; padding: 0 20px; text-align: center; font-size: 20px; line-height: 30px }
  main b { display: block; font-size: 14px; line-height: 21px; color: #ffb02e }
  footer { display: flex; align-items: center; gap: 15px; padding: 15px; max-width: 790px; width: 100%; margin: 0 auto }
  footer button { flex: none; width: 56px; height: 56px; padding: 0 }
  footer button::before { content: ''; display: block; width: 18px; height: 20px; margin: auto; background: #fff;
    clip-path: polygon(10% 0, 100% 50%, 10% 100%) }
  [aria-label=Pause]::before { clip-path: polygon(0 0, 35% 0, 35% 100%, 65% 100%, 65% 0, 100% 0, 100% 100%, 0 100%) }
  /* At the end, Done is the only button. */
  footer [aria-label=Done] { width: 100%; max-width: 380px; margin: auto }
  [aria-label=Done]::before { content: 'Done'; width: auto; height: auto; background: none; clip-path: none }
  [aria-label=Done] + progress { display: none }
  progress { flex: 1; height: 10px; border: 0; border-radius: 5px; background: #ffffff33; overflow: hidden; appearance: none }
  progress::-webkit-progress-bar { background: none }
  progress::-webkit-progress-value { border-radius: 5px; background: #ffb02e }
  progress::-moz-progress-bar { border-radius: 5px; background: #ffb02e }
  @media (prefers-reduced-motion: no-preference) {
    [aria-label=Done], .over { animation: win 350ms cubic-bezier(.34, 1.56, .64, 1) }
    @keyframes win { from { transform: scale(.8) } }
  }
`);

const script = raw(`
const audio = document.querySelector('audio');
const words = document.querySelector('main p');
const play = document.querySelector('footer button');
const bar = document.querySelector('progress');
const tell = (text) => parent.postMessage(text, '*');
const pictures = [...document.images];
const leave = () => { audio.pause(); tell('video-lesson-closed'); };
audio.textTracks[0].mode = 'hidden';
audio.textTracks[0].oncuechange = ({ target }) => {
  const cue = target.activeCues[0];
  if (!cue) return;
  const [, who, text] = /^<v ([^>]+)>(.*)$/s.exec(cue.text);
  const now = Math.min([...target.cues].indexOf(cue), pictures.length - 1);
  pictures.forEach((picture, index) => picture.classList.toggle('shown', index === now));
  words.replaceChildren(Object.assign(document.createElement('b'), { textContent: who }), text);
};
audio.ontimeupdate = () => { bar.value = audio.currentTime / audio.duration || 0; };
audio.onplay = audio.onpause = () => { play.ariaLabel = audio.paused ? 'Play' : 'Pause'; };
audio.onended = async () => {
  await fetch(location.pathname + '/completion' + location.search, { method: 'POST' });
  play.ariaLabel = 'Done';
  words.className = 'over';
  words.replaceChildren(Object.assign(document.createElement('b'), { textContent: 'The end' }), 'Well done! You followed a whole conversation.');
  play.onclick = leave;
};
play.onclick = () => (audio.paused ? audio.play() : audio.pause());
document.querySelector('header button').onclick = leave;
addEventListener('keydown', ({ key }) => key === 'Escape' && leave());
tell('video-lesson-shown');
audio.play().catch(() => {});
`);

/** The player for video lessons: images, a recording and its captions. */
export const dialogPage = ({
  id,
  title,
  images,
}: {
  id: string;
  title: string;
  /** An image for each sentence. The last image stays if there are more sentences. */
  images: string[];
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
        <figure>
          ${images.map(
            (image, index) => html`<img src="${image}" alt="" class="${index ? '' : 'shown'}" />`,
          )}
        </figure>
        <p aria-live="polite"></p>
      </main>
      <footer>
        <button aria-label="Play"></button>
        <progress max="1" value="0" aria-label="Time"></progress>
      </footer>
      <audio src="/dialogs/${id}.mp3">
        <track kind="captions" srclang="en" src="/dialogs/${id}.vtt" default />
      </audio>
      <script>
        ${script};
      </script>`,
  );
