import { html, raw } from 'hono/html';
import type { HtmlEscapedString } from 'hono/utils/html';
import type { Choice } from './choice-practice';
import { celebration, celebrationStyle } from './celebration';
import { htmlPage, pageStyle } from './page';
import { sceneOf, sceneStyle } from './people';
import { questionStep, stepsOf, stepsScript, stepsStyle } from './steps';

type Page = {
  language: string;
  title: string;
  children: HtmlEscapedString | Promise<HtmlEscapedString>;
};

/** Sends the page's URL to the app, because browsers don't let the app read the URL of an embedded page. */
const sendUrlScript = raw(`<script>parent.postMessage({ address: location.href }, '*')</script>`);

export const examFrame = ({ language, title, children }: Page) =>
  htmlPage(
    title,
    html`<style>
        ${pageStyle} ${sceneStyle} ${stepsStyle} ${celebrationStyle}
      </style>
      <main>${children}</main>
      ${sendUrlScript}`,
    language,
  );

/** Choosing an answer opens the next question. If sending fails, the answers stay on the page. */
const script = raw(`
const send = flow.querySelector('.actions button');
const problem = flow.querySelector('[role=alert]');
flow.onclick = ({ target }) => {
  const answer = target.closest('.answers button');
  if (isBusy || !answer) return;
  for (const one of answer.parentNode.children) one.setAttribute('aria-pressed', one === answer);
  fill(answer);
  done();
  go(now + 1, 450);
};
flow.onsubmit = async (event) => {
  event.preventDefault();
  if (isBusy) return;
  problem.textContent = '';
  send.disabled = back.disabled = true;
  const answers = new FormData();
  flow.querySelectorAll('[aria-pressed=true]').forEach(({ name, value }) => answers.set(name, value));
  try {
    const answer = await fetch(location.href, { method: 'POST', body: answers });
    if (!answer.ok) throw new Error();
    document.querySelector('main').innerHTML = await answer.text();
    scrollTo(0, 0);
    document.querySelector('h1').focus();
  } catch {
    problem.textContent = flow.dataset.failed;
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

export const examForm = ({ heading, introduction, questions, texts }: Questions) =>
  html`<form data-step="0" data-failed="${texts.failed}">
      ${stepsOf({
        heading,
        introduction,
        previous: texts.previous,
        steps: questions.map(questionStep),
        end: html`${sceneOf(questions.length, html`<div tabindex="-1">${texts.last}</div>`)}
          <p role="alert"></p>
          <div class="actions"><button>${texts.submit}</button></div>`,
      })}
    </form>
    <script>
      ${stepsScript} ${script};
    </script>`;

type Result = {
  /** The text on the medal: a level or a score. */
  medal: string;
  /** False if the student has to repeat the test. The medal is gray then. */
  isPassed?: boolean;
  heading: string;
  text: string;
  links: { text: string; href: string }[];
};

/**
 * The result page of an exam. When the student presses one of its links, the app closes the exam. The links add
 * no entry to the browser's history. Otherwise, the next press on Back would seem to do nothing.
 */
export const examResult = ({ medal, isPassed = true, heading, text, links }: Result) =>
  html`<div class="result">
    ${celebration(medal, isPassed)}
    <h1 tabindex="-1">${heading}</h1>
    <p>${text}</p>
    <div class="actions">
      ${links.map(
        ({ href, text: label }) =>
          html`<a href="${href}" onclick="location.replace(href); return false">${label}</a>`,
      )}
    </div>
  </div>`;
