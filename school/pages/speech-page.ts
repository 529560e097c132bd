import { html, raw } from 'hono/html';
import { celebration, celebrationStyle } from './celebration';
import { htmlPage, icon, pageStyle } from './page';
import { sceneStyle } from './people';
import { speechScene, stepsOf, stepsScript, stepsStyle } from './steps';

type Exercise = { id: string; title: string; sentences: string[] };

/**
 * Code that sends a message to the app. In browsers, the message goes to the parent page, which is the app.
 * On phones, it goes to this page itself, where the app has added a listener.
 */
const postToApp = (message: string) => `parent.postMessage('${message}', '*')`;

export const invalidTokenPage = () =>
  html`<!doctype html>
    <title>Pronunciation</title>
    <script>
      // Waits, because on phones the app adds its listener only after the page has loaded.
      addEventListener('load', () =>
        setTimeout(() => ${raw(postToApp('speechaceActivityLoadInvalidTokenError'))}, 100),
      );
    </script>`;

/** The indices of the people whose voices were recorded. */
const SPEAKERS = [1, 4];

const BARS = 32;

/**
 * Records the student for as long as the sentence takes, and checks only that something was said. Unlike the
 * real provider, it doesn't score the pronunciation.
 */
const script = `
const token = new URLSearchParams(location.search).get('speechace_token');
const api = location.pathname.replace('/ui/', '/api/');
const finish = document.querySelector('#finish');

const hear = async (stream, seconds, show) => {
  const context = new AudioContext();
  const ear = context.createAnalyser();
  context.createMediaStreamSource(stream).connect(ear);
  const wave = new Float32Array(ear.fftSize);
  let voiced = 0;
  const start = Date.now();
  let last = start;
  const end = start + seconds * 1000;
  while (last < end) {
    ear.getFloatTimeDomainData(wave);
    const loudness = Math.sqrt(wave.reduce((sum, x) => sum + x * x, 0) / wave.length);
    show(Math.min(1, loudness * 8), (last - start) / (end - start));
    await wait(50);
    // A busy device measures less often, so each measurement counts for the time since the last.
    const now = Date.now();
    if (loudness > 0.015) voiced += (now - last) / 1000;
    last = now;
  }
  context.close();
  return voiced;
};

const say = async (step) => {
  if (isBusy) return;
  isBusy = true;
  const [button, state] = [step.querySelector('.say'), step.querySelector('output')];
  const bars = [...step.querySelectorAll('.wave i')];
  const seconds = 1.5 + step.querySelector('.said').textContent.split(' ').length * 0.35;
  step.querySelectorAll('button').forEach((one) => (one.disabled = true));
  step.classList.remove('said-it');
  bars.forEach((bar) => (bar.style.height = ''));
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ audio: true });
    const parts = [];
    const recorder = new MediaRecorder(stream);
    recorder.ondataavailable = ({ data }) => parts.push(data);
    const stopped = new Promise((done) => (recorder.onstop = done));
    recorder.start();
    state.textContent = 'Speak now…';
    step.classList.add('hears');
    const voiced = await hear(stream, seconds, (level, part) => {
      button.style.setProperty('--level', level);
      bars[Math.floor(part * bars.length)].style.height = 4 + 36 * level + 'px';
    });
    recorder.stop();
    await stopped;
    stream.getTracks().forEach((track) => track.stop());
    const own = step.querySelector('.own');
    own.onclick = () => new Audio(URL.createObjectURL(new Blob(parts, { type: recorder.mimeType }))).play();
    const isSaid = voiced > 0.4;
    if (isSaid) {
      step.classList.add('said-it');
      done();
    }
    state.textContent = isSaid ? 'Well done! Now compare.' : 'We could hardly hear you. Try again a little louder.';
  } catch {
    state.textContent = 'Your microphone cannot be used.';
  }
  step.classList.remove('hears');
  step.querySelectorAll('button').forEach((one) => (one.disabled = false));
  step.querySelector('.next').disabled = !('done' in step.dataset);
  step.querySelector('.own').disabled = !step.querySelector('.own').onclick;
  isBusy = false;
};

for (const step of steps.slice(0, -1)) {
  step.querySelector('.say').onclick = () => say(step);
  step.querySelector('.model').onclick = ({ currentTarget }) => new Audio(currentTarget.value).play();
  step.querySelector('.next').onclick = () => go(now + 1);
}
finish.onclick = async () => {
  finish.disabled = true;
  const answer = await fetch(api + 'complete?speechace_token=' + encodeURIComponent(token), { method: 'POST' }).catch(() => null);
  if (answer && answer.ok) ${postToApp('speechaceActivityComplete')};
  else {
    finish.disabled = false;
    document.querySelector('#failed').hidden = false;
  }
};
`;

const style = raw(`
  .heard { display: flex; flex-direction: column; align-items: center; gap: 5px; text-align: center; }
  .wave { display: flex; align-items: center; justify-content: center; gap: 4px; height: 40px; }
  .wave i { width: 4px; height: 4px; border-radius: 2px; background: #c6cedc; }
  .hears .wave i { background: #f2486b; }
  .said-it .wave i { background: #00897f; }
  /* Reserves space for a message, so that nothing below moves. */
  output { min-height: 24px; font-weight: 600; }
  .said-it output { color: #006e66; }
  .controls { display: grid; grid-template-columns: 1fr auto 1fr; align-items: center; justify-items: center; gap: 20px; }
  .controls button { display: grid; justify-items: center; gap: 5px; margin: 0; padding: 0; background: none; color: #0055cb; font-size: 14px; line-height: 18px; }
  .controls svg { box-sizing: border-box; width: 56px; height: 56px; padding: 15px; border-radius: 50%; background: #e5f1ff; }
  .controls .say svg { width: 84px; height: 84px; padding: 24px; background: #0068e0; color: #fff; }
  .controls button:disabled { color: #5d6880; }
  .controls button:disabled svg { background: #e9edf4; color: #7b869c; }
  .hears .say:disabled { color: #c4214a; }
  .hears .say:disabled svg { background: #c4214a; color: #fff; box-shadow: 0 0 0 calc(3px + var(--level, 0) * 16px) #f2486b55; }
  @media (min-width: 600px) {
    .step .scene { max-height: 300px; }
    .controls { width: 380px; align-self: center; }
  }
  @media (max-height: 700px) {
    .heard { flex-direction: row; justify-content: center; min-height: 48px; }
    .said-it .wave, .wave { display: none; }
    .controls .say svg { width: 64px; height: 64px; padding: 18px; }
    .controls svg { width: 48px; height: 48px; padding: 12px; }
    .step .scene { flex-basis: 150px; }
  }
  @media (max-height: 400px) {
    main { padding-top: 0; }
    .step .scene { flex: 0 0 auto; }
    .scene > svg { display: none; }
  }
  @media (prefers-reduced-motion: no-preference) {
    .wave i { transition: height 120ms; }
    .hears .say svg { transition: box-shadow 100ms; }
    .said-it output { animation: press 300ms cubic-bezier(.34, 1.56, .64, 1); }
    .said-it .scene > svg { transform-origin: bottom; animation: nod 350ms; }
    .controls .own:enabled { animation: press 300ms cubic-bezier(.34, 1.56, .64, 1); }
  }
`);

const speaker = icon(
  'M4 9.5v5h3.5L12 18.500V5.500L7.5 9.500zM15.5 9a4 4 0 0 1 0 6M18 6.500a8 8 0 0 1 0 11',
);
const microphone = icon(
  'M12 3a3.5 3.5 0 0 0-3.5 3.500v5a3.5 3.5 0 0 0 7 0v-5A3.5 3.5 0 0 0 12 3zM5 11.500a7 7 0 0 0 14 0M12 18.500V22',
);
const play = icon('M8 5.500v13l10.5-6.500z');

const speechStep = (id: string, sentence: string, index: number) =>
  html`${speechScene(index, SPEAKERS[index % SPEAKERS.length], html`${sentence}`)}
    <div class="heard">
      <div class="wave" aria-hidden="true">
        ${Array.from({ length: BARS }, () => html`<i></i>`)}
      </div>
      <output></output>
    </div>
    <div class="controls">
      <button class="model" value="/sounds/${id.split('/').at(-1)}-${index + 1}.mp3">
        ${speaker}Listen
      </button>
      <button class="say">${microphone}Speak</button>
      <button class="own" disabled>${play}Hear me</button>
    </div>
    <div class="actions"><button class="next" disabled>Next</button></div>`;

export const speechPage = ({ id, title, sentences }: Exercise) =>
  htmlPage(
    title,
    html`<style>
        ${pageStyle} ${sceneStyle} ${stepsStyle} ${celebrationStyle} ${style}
      </style>
      <main>
        <div data-step="0">
          ${stepsOf({
            heading: title,
            introduction: 'Listen, then say it yourself.',
            previous: 'Previous sentence',
            steps: sentences.map((sentence, index) => speechStep(id, sentence, index)),
            end: html`<div class="result">
              ${celebration(`${sentences.length}/${sentences.length}`)}
              <h2 tabindex="-1">You said them all!</h2>
              <p>Say them once more tomorrow: that is how sounds stay.</p>
              <p id="failed" role="alert" hidden>That could not be saved. Please try again.</p>
              <div class="actions"><button id="finish">Finish</button></div>
            </div>`,
          })}
        </div>
      </main>
      <script>
        ${stepsScript} ${raw(script)};
      </script>`,
  );
