import { html, raw } from 'hono/html';
import type { HtmlEscapedString } from 'hono/utils/html';
import type { Choice } from './choice-practice';
import { examStyle } from './exam-style';
import { htmlPage, pageStyle } from './page';
import { personAt, sceneOf, sceneStyle } from './people';

type Page = {
  language: string;
  title: string;
  children: HtmlEscapedString | Promise<HtmlEscapedString>;
};

/** A browser keeps a page's address from the app around it, so the page tells it. */
const tellAddress = raw(`<script>parent.postMessage({ address: location.href }, '*')</script>`);

export const examFrame = ({ language, title, children }: Page) =>
  htmlPage(
    title,
    html`<style>
        ${pageStyle} ${sceneStyle} ${examStyle}
      </style>
      <main>${children}</main>
      ${tellAddress}`,
    language,
  );

/**
 * One question at a time: an answer leads on by itself, and the arrow back. Answers stay on the page
 * until the school has them.
 */
const script = raw(`
const form = document.querySelector('form');
const steps = [...form.querySelectorAll('.step')];
const back = form.querySelector('.way button');
const send = form.querySelector('.actions button');
const problem = form.querySelector('[role=alert]');
const isCalm = matchMedia('(prefers-reduced-motion: reduce)').matches;
const wait = (ms) => new Promise((done) => setTimeout(done, ms));
const slide = (step, frames, duration) => isCalm || step.animate(frames, { duration, easing: 'ease-out' }).finished;
let now = 0;
let isMoving = false;

const count = () => {
  const done = form.querySelectorAll('[aria-pressed=true]').length;
  form.querySelector('.bar div').style.width = (100 * done) / (steps.length - 1) + '%';
  form.querySelector('.bar').setAttribute('aria-valuenow', done);
};

/** Whoever presses twice has answered one question, not two. */
const go = async (next, pause = 0) => {
  if (isMoving || !steps[next]) return;
  isMoving = true;
  const side = next > now ? 1 : -1;
  await wait(pause);
  await slide(steps[now], { opacity: [1, 0], transform: ['none', 'translateX(' + -40 * side + 'px)'] }, 130);
  steps[now].hidden = true;
  steps[now].classList.remove('chosen');
  now = next;
  form.dataset.step = now;
  steps[now].hidden = false;
  back.hidden = !now;
  form.querySelector('.way b').textContent = Math.min(now + 1, steps.length - 1) + ' / ' + (steps.length - 1);
  scrollTo(0, 0);
  steps[now].querySelector('[tabindex]').focus({ preventScroll: true });
  isMoving = false;
  slide(steps[now], { opacity: [0, 1], transform: ['translateX(' + 60 * side + 'px)', 'none'] }, 220);
};

const choose = (answer) => {
  if (isMoving || !answer) return;
  for (const one of answer.parentNode.children) one.setAttribute('aria-pressed', one === answer);
  steps[now].querySelector('u').textContent = answer.value;
  steps[now].classList.add('chosen');
  count();
  go(now + 1, 450);
};

form.onclick = ({ target }) => choose(target.closest('.answers button'));
back.onclick = () => go(now - 1);
// The keys reach the page once something in it was pressed.
addEventListener('focus', () => form.classList.add('keys'));
addEventListener('keydown', ({ key, repeat, ctrlKey, altKey, metaKey }) => {
  if (form.isConnected && !repeat && !ctrlKey && !altKey && !metaKey && key > 0) choose(steps[now].querySelectorAll('.answers button')[key - 1]);
});

form.onsubmit = async (event) => {
  event.preventDefault();
  if (isMoving) return;
  problem.textContent = '';
  send.disabled = back.disabled = true;
  const answers = new FormData();
  form.querySelectorAll('[aria-pressed=true]').forEach(({ name, value }) => answers.set(name, value));
  try {
    const answer = await fetch(location.href, { method: 'POST', body: answers });
    if (!answer.ok) throw new Error();
    document.querySelector('main').innerHTML = await answer.text();
    scrollTo(0, 0);
    document.querySelector('h1').focus();
  } catch {
    problem.textContent = form.dataset.failed;
    send.disabled = back.disabled = false;
  }
};
`);

type Questions = {
  heading: string;
  introduction: string;
  questions: Choice[];
  texts: Record<'previous' | 'last' | 'submit' | 'failed', string>;
};

const questionStep = ([sentence, ...words]: Choice, index: number) => {
  const [before, after] = sentence.split('___');
  return html`<div
    class="step"
    role="group"
    aria-labelledby="said-${index}"
    lang="en"
    ${index ? raw('hidden') : ''}
  >
    ${sceneOf(index, html`<div id="said-${index}" tabindex="-1">${before}<u>…</u>${after}</div>`)}
    <div class="answers">
      ${words
        .sort((a, b) => a.localeCompare(b))
        .map(
          (word, place) =>
            html`<button type="button" name="${index}" value="${word}" aria-pressed="false">
              <kbd aria-hidden="true">${place + 1}</kbd>${word}
            </button>`,
        )}
    </div>
  </div>`;
};

export const examForm = ({ heading, introduction, questions, texts }: Questions) =>
  html`<form data-step="0" data-failed="${texts.failed}">
      <div class="way">
        <button type="button" hidden aria-label="${texts.previous}">
          <svg
            viewBox="0 0 24 24"
            fill="none"
            stroke="currentColor"
            stroke-width="2.5"
            stroke-linecap="round"
            stroke-linejoin="round"
          >
            <path d="M20 12H4m7-7-7 7 7 7" />
          </svg>
        </button>
        <div
          class="bar"
          role="progressbar"
          aria-label="${heading}"
          aria-valuemin="0"
          aria-valuemax="${questions.length}"
          aria-valuenow="0"
        >
          <div></div>
        </div>
        <b>1 / ${questions.length}</b>
      </div>
      <div class="intro">
        <h1>${heading}</h1>
        <p>${introduction}</p>
      </div>
      ${questions.map(questionStep)}
      <div class="step" hidden>
        ${sceneOf(questions.length, html`<div tabindex="-1">${texts.last}</div>`)}
        <p role="alert"></p>
        <div class="actions"><button>${texts.submit}</button></div>
      </div>
    </form>
    <script>
      ${script};
    </script>`;

type Result = {
  /** What stands on the medal: a level or a score. */
  medal: string;
  /** The medal of a test that must be taken again is grey. */
  isWon?: boolean;
  heading: string;
  text: string;
  ways: { text: string; href: string }[];
};

/** The scallops of a medal's rim, around its middle. */
const rim = Array.from({ length: 20 }, (_, index) => {
  const angle = (index * Math.PI) / 10;
  return html`<circle cx="${51 * Math.cos(angle)}" cy="${51 * Math.sin(angle)}" r="9" />`;
});

const medalWith = (text: string, isWon: boolean) =>
  html`<svg class="medal" viewBox="-62 -62 124 124" aria-hidden="true">
    <g fill="${isWon ? '#f7b32b' : '#c6cedc'}">
      ${rim}
      <circle r="52" />
    </g>
    <circle r="47" fill="${isWon ? '#ffe38a' : '#f4f6fa'}" />
    <circle r="43" fill="${isWon ? '#0068e0' : '#6e7990'}" />
    <text y="${text.length > 2 ? 10 : 17}" font-size="${text.length > 2 ? 30 : 50}">${text}</text>
  </svg>`;

const COLORS = ['#ff7a1a', '#ffb02e', '#f2486b', '#00897f', '#6a3fd0', '#0080ff'];

/** Falls once; whoever wants no motion sees none of it, since it waits above the picture. */
const confetti = Array.from(
  { length: 24 },
  (_, index) =>
    html`<i
      style="left: ${(index * 37) % 100}%; background: ${COLORS[index % COLORS.length]}; animation-delay: ${(index * 170) % 900}ms"
    ></i>`,
);

/** How it went, and where the app goes on from here: it knows its way by the addresses. */
export const examResult = ({ medal, isWon = true, heading, text, ways }: Result) =>
  html`<div class="result">
    <div class="won" ${isWon ? '' : raw('style="background: #e4eaf5"')}>
      ${personAt(0)} ${personAt(1)} ${medalWith(medal, isWon)} ${isWon ? confetti : ''}
    </div>
    <h1 tabindex="-1">${heading}</h1>
    <p>${text}</p>
    <div class="actions">${ways.map((way) => html`<a href="${way.href}">${way.text}</a>`)}</div>
  </div>`;
