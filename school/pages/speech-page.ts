import { html, raw } from 'hono/html';
import { htmlPage, pageStyle } from './page';

type Exercise = { id: string; title: string; sentences: string[] };

/** To the app around the page, which on phones listens to the page itself. */
const tell = (message: string) => `parent.postMessage('${message}', '*')`;

export const refusedPage = () =>
  html`<!doctype html>
    <title>Pronunciation</title>
    <script>
      // Whoever listens on a phone comes with the end of loading.
      addEventListener('load', () =>
        setTimeout(() => ${raw(tell('speechaceActivityLoadInvalidTokenError'))}, 100),
      );
    </script>`;

/**
 * Hears whether something was said for as long as the sentence takes, and lets the student compare.
 * It judges no sounds: that is the real provider's art.
 */
const script = `
const token = new URLSearchParams(location.search).get('speechace_token');
const api = location.pathname.replace('/ui/', '/api/');
const cards = [...document.querySelectorAll('li')];
const finish = document.querySelector('#finish');

const hear = async (stream, seconds, show) => {
  const context = new AudioContext();
  const ear = context.createAnalyser();
  context.createMediaStreamSource(stream).connect(ear);
  const wave = new Float32Array(ear.fftSize);
  let voiced = 0;
  let last = Date.now();
  const end = last + seconds * 1000;
  while (last < end) {
    ear.getFloatTimeDomainData(wave);
    const loudness = Math.sqrt(wave.reduce((sum, x) => sum + x * x, 0) / wave.length);
    show(Math.min(1, loudness * 8));
    await new Promise((done) => setTimeout(done, 50));
    // A busy device listens less often, and hears as much.
    const now = Date.now();
    if (loudness > 0.015) voiced += (now - last) / 1000;
    last = now;
  }
  context.close();
  return voiced;
};

const say = async (card) => {
  const [button, state] = [card.querySelector('.say'), card.querySelector('output')];
  const seconds = 1.5 + card.querySelector('p').textContent.split(' ').length * 0.35;
  document.querySelectorAll('.say').forEach((one) => (one.disabled = true));
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ audio: true });
    const parts = [];
    const recorder = new MediaRecorder(stream);
    recorder.ondataavailable = ({ data }) => parts.push(data);
    const stopped = new Promise((done) => (recorder.onstop = done));
    recorder.start();
    state.textContent = 'Speak now …';
    button.classList.add('hears');
    const voiced = await hear(stream, seconds, (level) => button.style.setProperty('--level', level));
    recorder.stop();
    await stopped;
    stream.getTracks().forEach((track) => track.stop());
    const own = card.querySelector('.own');
    own.hidden = false;
    own.onclick = () => new Audio(URL.createObjectURL(new Blob(parts, { type: recorder.mimeType }))).play();
    const isSaid = voiced > 0.4;
    if (isSaid) card.classList.add('said');
    state.textContent = isSaid ? 'Well done! Now compare.' : 'We could hardly hear you. Try again a little louder.';
  } catch {
    state.textContent = 'Your microphone can not be used.';
  }
  button.classList.remove('hears');
  document.querySelectorAll('.say').forEach((one) => (one.disabled = false));
  finish.disabled = !cards.every((one) => one.classList.contains('said'));
};

for (const card of cards) {
  card.querySelector('.say').onclick = () => say(card);
  card.querySelector('.model').onclick = () => new Audio(card.dataset.sound).play();
}
finish.onclick = async () => {
  finish.disabled = true;
  const answer = await fetch(api + 'complete?speechace_token=' + encodeURIComponent(token), { method: 'POST' }).catch(() => null);
  if (answer && answer.ok) ${tell('speechaceActivityComplete')};
  else {
    finish.disabled = false;
    document.querySelector('#failed').hidden = false;
  }
};
`;

export const speechPage = ({ id, title, sentences }: Exercise) =>
  htmlPage(
    title,
    html`<style>
        ${pageStyle} ol {
          list-style: none;
          padding: 0;
        }
        li {
          border: 2px solid #e3e9f4;
          border-radius: 20px;
          padding: 20px 20px 6px;
          margin-bottom: 15px;
        }
        li.said {
          border-color: #4caf50;
        }
        li p {
          font-size: 20px;
          line-height: 28px;
          margin: 0 0 15px;
        }
        li button {
          padding: 10px 16px;
        }
        .say::before {
          content: '';
          display: inline-block;
          width: 12px;
          height: 12px;
          margin-right: 8px;
          border-radius: 6px;
          background: currentColor;
        }
        /* Everything else waits while this one listens, and shows how loud it is. */
        .say.hears {
          background: #c4214a;
          color: #fff;
          box-shadow: 0 0 0 calc(3px + var(--level, 0) * 12px) #f2486b55;
          transition: box-shadow 100ms;
        }
        /* What is said here moves nothing below. */
        output {
          display: block;
          min-height: 24px;
          margin: 2px 0 0;
          color: #444;
        }
        #finish {
          display: block;
          width: 100%;
          margin: 20px 0 0;
        }
      </style>
      <main>
        <h1>${title}</h1>
        <p>Listen, then say it yourself.</p>
        <ol>
          ${sentences.map(
            (sentence, index) =>
              html`<li data-sound="/sounds/${id.split('/').at(-1)}-${index + 1}.mp3">
                <p>${sentence}</p>
                <button class="model quiet">Listen</button> <button class="say">Speak</button>
                <button class="own quiet" hidden>Hear me</button>
                <output></output>
              </li>`,
          )}
        </ol>
        <p id="failed" role="alert" hidden>That could not be saved. Please try again.</p>
        <button id="finish" disabled>Finish</button>
      </main>
      <script>
        ${raw(script)};
      </script>`,
  );
